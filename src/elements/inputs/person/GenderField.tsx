import { useI18n } from '@/base/texts/useI18n';
import { GenderChoice } from './GenderChoice';
import { Question } from './Question';

/** The gender with its label, in a form of `PersonValues`. */
export const GenderField = ({ disabled }: { disabled: boolean }) => {
  const { i18n } = useI18n();
  return (
    <Question text={i18n.t('inputs.gender')}>
      <GenderChoice disabled={disabled} />
    </Question>
  );
};
