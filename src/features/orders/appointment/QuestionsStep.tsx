import { useFormState } from 'react-hook-form';
import { useI18n } from '@/base/texts/useI18n';
import { BookingStep } from '@/catalogue/booking/BookingStep';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { Text } from '@/elements/Text';
import type { CustomerValues } from './appointmentValues';

type Props = {
  questions: string[];
  /** Read-only: shows the answers that were sent. */
  readable?: boolean;
};

/** The provider's own questions. The form around it must hold `CustomerValues`. */
export const QuestionsStep = ({ questions, readable = false }: Props) => {
  const { i18n } = useI18n();
  const { isSubmitting } = useFormState();
  if (questions.length === 0) return null;
  return (
    <BookingStep number={4} title={i18n.t('inputs.additional_information')}>
      {!readable && <Text text={i18n.t('inputs.fill_additional_information')} variant="secondary" />}
      {questions.map((question, index) => (
        <FormTextField<CustomerValues>
          key={question}
          name={`question_answers.${index}`}
          label={question}
          placeholder={question}
          compact
          clearable={!readable}
          spellCheck={false}
          readable={readable}
          disabled={isSubmitting}
        />
      ))}
    </BookingStep>
  );
};
