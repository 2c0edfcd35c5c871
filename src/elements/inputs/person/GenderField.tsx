import { useI18n } from '@/base/texts/useI18n';
import { GenderChoice } from './GenderChoice';
import { Question } from './Question';

/** For a form that holds `PersonValues`. */
export const GenderField = ({ disabled }: { disabled: boolean }) => {
  const { i18n } = useI18n();
  return (
    <Question text={i18n.t('inputs.gender')}>
      <GenderChoice disabled={disabled} />
    </Question>
  );
};
