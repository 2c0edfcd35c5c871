/*
 * Puts the urgent recommendation first, then the two lists. A part without content renders
 * nothing, so callers can pass incomplete recommendations, but must check themselves whether a
 * heading around them is worth showing.
 */
import { useI18n } from '@/base/texts/useI18n';
import type { AnalyzeScanResult } from '../../api/types';
import { Bullets, Paragraph } from './DetailSection';

type Props = Pick<NonNullable<AnalyzeScanResult['recommendations']>, 'immediate' | 'skincare' | 'lifestyle'>;

/** The recommendations of a skin analysis. */
export const Advice = ({ immediate, skincare, lifestyle }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <>
      <Paragraph title={t('single_scan_priority_action')} text={immediate} />
      <Bullets title={t('single_scan_skincare_suggestions')} lines={skincare} />
      <Bullets title={t('single_scan_lifestyle_tips')} lines={lifestyle} />
    </>
  );
};
