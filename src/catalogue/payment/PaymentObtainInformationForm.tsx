import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { UserResponse } from '@/api/users/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { heavyShadow } from '@/elements/heavyShadow';
import type { PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { BirthdayField } from '@/elements/inputs/person/BirthdayField';
import { GenderField } from '@/elements/inputs/person/GenderField';
import { NameFields } from '@/elements/inputs/person/NameFields';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { NewMemberPicture } from '@/elements/pictures/NewMemberPicture';
import { ScrollView } from '@/elements/ScrollView';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { usePersonForm } from '@/entries/members/usePersonForm';

type Props = {
  profile: UserResponse;
  /** Must refetch the profile: once it is complete, the payment continues. */
  onSaved: () => Promise<unknown>;
};

const valuesOf = ({ data }: UserResponse): PersonValues => {
  const { first_name, last_name, gender, birthday_date } = data.attributes;
  return {
    user: {
      first_name: first_name ?? '',
      last_name: last_name ?? '',
      my_account_attributes: { gender: gender ?? '', birthday_date: birthday_date ?? '' },
    },
  };
};

/** Asks for the personal data that clinics need, before the payment. */
export const PaymentObtainInformationForm = ({ profile, onSaved }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const padding = useBottomPadding();
  const { form, save } = usePersonForm({ defaultValues: valuesOf(profile), onSaved });
  const { isSubmitting } = form.formState;

  return (
    <FormProvider {...form}>
      <ScrollView contentContainerStyle={padding}>
        <View style={styles.picture}>
          <NewMemberPicture />
        </View>
        <Heading text={i18n.t('texts.fill_your_info')} textAlign="center" style={styles.title} />
        <View style={styles.fields}>
          <NameFields disabled={isSubmitting} />
          <BirthdayField disabled={isSubmitting} />
          <GenderField disabled={isSubmitting} />
          <FormServerError />
        </View>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + 16 }]}>
        <SubmitButton text={i18n.t('buttons.confirm')} onPress={save} />
      </View>
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  picture: { height: 150 },
  fields: { paddingHorizontal: 16 },
  title: { marginVertical: 16 },
  bar: {
    padding: 16,
    ...roundTop(12),
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 12, y: -1 }),
  },
});
