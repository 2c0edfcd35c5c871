import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import type { Lookup } from '@/base/texts/lookup';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { maxLength, requiredText, rulesResolver } from '@/elements/inputs/rulesResolver';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { useVisitForm } from '@/elements/inputs/useVisitForm';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { type Note, NoteField } from '../NoteField';

const noteRule = (i18n: Lookup) => (value: unknown) =>
  maxLength(i18n)(value) ?? requiredText(i18n.t('validations.required', { name: i18n.t('calories.details') }))(value);

type Props = {
  name: string;
  description: string;
  /** Each analysis has its own form. It is kept under this name while another page covers the window. */
  formName: string;
  onRefine: (details: string) => void;
  onSkip: () => void;
};

/** Asks the user for details that the photo doesn't show. The meal is then analysed again. */
export const RefineForm = ({ name, description, formName, onRefine, onSkip }: Props) => {
  const { i18n, t } = useI18n('calories');
  const resolver = rulesResolver<Note>({ details: noteRule(i18n) });
  const form = useVisitForm<Note>({ defaultValues: { details: description }, resolver }, formName);
  const { isDirty } = form.formState;
  const submit = useSubmit(form, ({ details }) => onRefine(details));

  return (
    <ScrollView contentContainerStyle={styles.form}>
      <Heading text={name} size="lg" weight="bold" textAlign="center" />
      <FormProvider {...form}>
        <NoteField placeholder={t('share_input')} clearable />
      </FormProvider>
      <Text text={t('refine_hint')} size="sm" variant="secondary" textAlign="center" />
      <Button text={t('update')} size="lg" onPress={isDirty ? submit : onSkip} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ form: { gap: 16, padding: 16 } });
