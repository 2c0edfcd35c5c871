import { FormProvider, useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { isEndpointError } from '@/api/client/isEndpointError';
import { getAuthSession } from '@/api/session/authSession';
import { setFirebaseUserProperty } from '@/app/analytics/firebaseEvents';
import { tagPerson } from '@/app/analytics/identities';
import { useI18n } from '@/app/texts/useI18n';
import { Button } from '@/elements/Button';
import { createObtainInformationSchema, type PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import { FormError } from '@/elements/inputs/FormError';
import { PersonFields } from '@/elements/inputs/PersonFields';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { Text } from '@/elements/Text';
import { useBottomPadding } from '@/elements/useBottomPadding';
import '@/elements/texts';
import '../texts';

const EMPTY: PersonValues = {
  user: { first_name: '', last_name: '', my_account_attributes: { gender: '', birthday_date: '' } },
};

type Props = {
  /** Missing: the questions must be answered. */
  onSkip?: () => void;
  onSaved: () => void;
};

/** Asks a new member who they are. */
export const ObtainInformationTab = ({ onSkip, onSaved }: Props) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const form = useForm({ defaultValues: EMPTY, resolver: rulesResolver(createObtainInformationSchema(i18n)) });
  const { isSubmitting, errors } = form.formState;

  const save = async (values: PersonValues) => {
    const id = Number(getAuthSession().id);
    if (!id) return;
    const { gender, birthday_date } = values.user.my_account_attributes;
    setFirebaseUserProperty({ event: 'user_gender', value: gender });
    tagPerson({ gender, birthday: birthday_date });
    try {
      await apiClient.put('/api/v3/users/:id', values, { params: { id } });
      onSaved();
    } catch (error) {
      if (isEndpointError(error, 'updateUserInfo')) {
        form.setError('root.server', { message: getErrorDescription(error) });
      }
    }
  };

  return (
    <FormProvider {...form}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, padding]}>
        <View style={styles.top}>
          {onSkip && (
            <Button variant="transparent" fullWidth={false} onPress={onSkip}>
              <Text text={i18n.t('buttons.skip')} variant="brand" weight="medium" />
            </Button>
          )}
        </View>
        <Text text={i18n.t('texts.sign_in_complete_info')} size="xxl" weight="semibold" role="heading" />
        <PersonFields disabled={isSubmitting} />
        {errors.root?.server?.message && <FormError errors={[errors.root.server.message]} compact />}
        <Button
          text={i18n.t('buttons.confirm')}
          size="lg"
          disabled={isSubmitting}
          loading={isSubmitting}
          onPress={form.handleSubmit(save)}
        />
      </ScrollView>
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16 },
  top: { minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
