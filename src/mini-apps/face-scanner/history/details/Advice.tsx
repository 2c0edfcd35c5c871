import { useI18n } from '@/base/texts/useI18n';
import type { AnalyzeScanResult } from '../../api/types';
import { Bullets, Paragraph } from './DetailSection';

type Props = Pick<NonNullable<AnalyzeScanResult['recommendations']>, 'immediate' | 'skincare' | 'lifestyle'>;

/** What to do for the skin. */
export const Advice = ({ immediate, skincare, lifestyle }: Props) => {
  const { i18n } = useI18n();
  return (
    <>
      <Paragraph title={i18n.t('face_skin_scanner.single_scan_priority_action')} text={immediate} />
      <Bullets title={i18n.t('face_skin_scanner.single_scan_skincare_suggestions')} lines={skincare} />
      <Bullets title={i18n.t('face_skin_scanner.single_scan_lifestyle_tips')} lines={lifestyle} />
    </>
  );
};
