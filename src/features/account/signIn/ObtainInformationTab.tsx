import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { trackPersonTags } from '@/base/analytics/trackSignIn';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import type { PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { BirthdayField } from '@/elements/inputs/person/BirthdayField';
import { GenderField } from '@/elements/inputs/person/GenderField';
import { NameFields } from '@/elements/inputs/person/NameFields';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { NewMemberPicture } from '@/elements/pictures/NewMemberPicture';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { usePersonForm } from '@/entries/members/usePersonForm';

const EMPTY: PersonValues = {
  user: { first_name: '', last_name: '', my_account_attributes: { gender: '', birthday_date: '' } },
};

type Props = {
  /** Without it the questions must be answered. */
  onSkip?: () => void;
  onSaved: () => void;
};

/** Asks a new member who they are. */
export const ObtainInformationTab = ({ onSkip, onSaved }: Props) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const { form, save } = usePersonForm({
    defaultValues: EMPTY,
    onSend: ({ gender, birthday_date }) => trackPersonTags({ gender, birthday: birthday_date }),
    onSaved,
  });
  const { isSubmitting } = form.formState;

  return (
    <FormProvider {...form}>
      <ScrollView contentContainerStyle={padding}>
        <View style={styles.picture}>
          <NewMemberPicture />
          {onSkip && (
            <Button variant="transparent" fullWidth={false} style={styles.skip} onPress={onSkip}>
              <Text text={i18n.t('buttons.skip')} variant="brand" weight="medium" />
            </Button>
          )}
        </View>
        <View style={styles.form}>
          <Heading text={i18n.t('texts.sign_in_complete_info')} style={styles.title} />
          <NameFields disabled={isSubmitting} />
          <GenderField disabled={isSubmitting} />
          <BirthdayField isOpen disabled={isSubmitting} />
          <FormServerError />
          <SubmitButton text={i18n.t('buttons.confirm')} onPress={save} />
        </View>
      </ScrollView>
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  picture: { height: 176 },
  skip: { position: 'absolute', top: 8, right: 0 },
  form: { padding: 16, gap: 8 },
  title: { marginBottom: 8 },
});
