/*
 * Groups the advice for both faces under one heading, with a titled paragraph for each.
 */
import { useI18n } from '@/base/texts/useI18n';
import type { CompareResult } from '../api/types';
import { DetailSection, Paragraph } from '../history/details/DetailSection';

/** The advice for both compared faces. Renders nothing without any. */
export const Recommendations = ({ faceA, faceB }: NonNullable<CompareResult['recommendations']>) => {
  const { t } = useI18n('face_skin_scanner');
  // Advice for one face is enough to keep the section; both paragraphs are then rendered, one of
  // them without text.
  if (!faceA && !faceB) return null;
  return (
    <DetailSection title={t('pk_recommendations')}>
      <Paragraph title={t('pk_for_face_a')} text={faceA} />
      <Paragraph title={t('pk_for_face_b')} text={faceB} />
    </DetailSection>
  );
};
