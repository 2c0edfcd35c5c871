import { useI18n } from '@/base/texts/useI18n';
import { BirthdayPicker } from './BirthdayPicker';
import { Question } from './Question';

type Props = { disabled: boolean; isOpen?: boolean };

/** The birthday with its label, in a form of `PersonValues`. */
export const BirthdayField = (props: Props) => {
  const { i18n } = useI18n();
  return (
    <Question text={i18n.t('inputs.date_of_birth')}>
      <BirthdayPicker {...props} compact />
    </Question>
  );
};
