import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

const STYLES = ['1960s', '1970s', '1980s', '1990s', '2000s', '2010s'] as const;

export const THAI_ERA_OPTIONS = STYLES.map((value) => ({
  value,
  image: `thai-era-${value}.jpg`,
  labelKey: `face_skin_scanner.thai_era_${value}` as const,
  descriptionKey: `face_skin_scanner.thai_era_${value}_desc` as const,
}));

const eraName = labelOf(THAI_ERA_OPTIONS, '1980s');

const eraOf = optionOf(THAI_ERA_OPTIONS, '1980s');

export const thaiEraTransformConfig: TransformFeatureConfig = {
  featureKey: 'thai_era',
  featureName: 'thai_era_transform',
  loadingFeatureType: 'thaiEraTransform',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/thai-era-transform.png`,
  footerType: 'thaiEra',
  timeConstant: 35_000,
  captureVariant: 'styleImageGrid',
  options: THAI_ERA_OPTIONS,
  defaultValue: '1980s',
  exampleImages: [
    {
      before: 'thai-era-input-1.jpg',
      after: 'thai-era-output-2000s.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.thai_era_2000s',
    },
    {
      before: 'thai-era-input-2.jpg',
      after: 'thai-era-output-80s.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.thai_era_1980s',
    },
  ],
  i18n: {
    ...transformTexts('thai_era_transform'),
    headerTitle: 'face_skin_scanner.thai_era',
    screenTitle: 'face_skin_scanner.thai_era_transform_title',
    screenSubtitle: 'face_skin_scanner.thai_era_transform_subtitle',
    selectionTitle: 'face_skin_scanner.thai_era_transform_select_era',
    beforeLabel: 'face_skin_scanner.loading_you',
    afterLabel: 'face_skin_scanner.loading_era_look',
  },
  formatSuccessBadgeLabel: eraName,
  formatStyleLabel: (era, i18n) =>
    i18n.t('face_skin_scanner.thai_era_transform_success_badge_style', { era: eraName(era, i18n) }),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.thaiEraTransform({ userId, faceImage, era: eraOf(choice) });
    return { success: answer.success, picture: answer.eraImage };
  },
};
