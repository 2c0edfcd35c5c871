import { FormProvider, useForm } from 'react-hook-form';
import { useI18n } from '@/base/texts/useI18n';
import { createObtainInformationSchema, type PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import { FormServerError } from '@/elements/inputs/FormServerError';
import { BirthdayField } from '@/elements/inputs/person/BirthdayField';
import { GenderField } from '@/elements/inputs/person/GenderField';
import { NameFields } from '@/elements/inputs/person/NameFields';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { useSubmit } from '@/elements/inputs/useSubmit';

export const NOBODY: PersonValues = {
  user: { first_name: '', last_name: '', my_account_attributes: { gender: '', birthday_date: '' } },
};

/** The form for a user's personal data. Sending it always fails, to show the error. */
export const PersonSection = () => {
  const { i18n } = useI18n();
  const form = useForm({ defaultValues: NOBODY, resolver: rulesResolver(createObtainInformationSchema(i18n)) });
  const send = useSubmit(form, () => {
    form.setError('root.server', { message: i18n.t('texts.something_went_wrong') });
  });
  return (
    <FormProvider {...form}>
      <NameFields disabled={false} />
      <GenderField disabled={false} />
      <BirthdayField disabled={false} />
      <FormServerError />
      <SubmitButton text={i18n.t('buttons.ok')} onPress={send} />
    </FormProvider>
  );
};
