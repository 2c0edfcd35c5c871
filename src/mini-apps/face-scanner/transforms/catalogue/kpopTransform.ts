import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

const STYLES = [
  { value: 'auto', emoji: '✨' },
  { value: 'cute', emoji: '🥰' },
  { value: 'cool', emoji: '😎' },
  { value: 'elegant', emoji: '👑' },
  { value: 'fierce', emoji: '🔥' },
] as const;

export const KPOP_STYLE_OPTIONS = STYLES.map((style) => ({
  ...style,
  labelKey: `face_skin_scanner.kpop_style_${style.value}` as const,
  descriptionKey: `face_skin_scanner.kpop_style_${style.value}_desc` as const,
}));

const styleOf = optionOf(KPOP_STYLE_OPTIONS, 'auto');

export const kpopTransformConfig: TransformFeatureConfig = {
  featureKey: 'kpop',
  featureName: 'kpop_transform',
  loadingFeatureType: 'kpopTransform',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/kpop-transform.png`,
  footerType: 'kpop',
  timeConstant: 35_000,
  captureVariant: 'styleGrid',
  options: KPOP_STYLE_OPTIONS,
  defaultValue: 'auto',
  exampleImages: [
    {
      before: 'kpop-input-1.jpg',
      after: 'kpop-output-1.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.kpop_transform',
    },
    {
      before: 'kpop-input-2.jpg',
      after: 'kpop-output-2.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.kpop_transform',
    },
  ],
  i18n: {
    ...transformTexts('kpop_transform'),
    headerTitle: 'face_skin_scanner.kpop_transform',
    screenTitle: 'face_skin_scanner.kpop_transform_title',
    screenSubtitle: 'face_skin_scanner.kpop_transform_subtitle',
    selectionTitle: 'face_skin_scanner.kpop_transform_select_style',
    beforeLabel: 'face_skin_scanner.loading_you',
    afterLabel: 'face_skin_scanner.loading_kpop_idol',
  },
  formatSuccessBadgeLabel: labelOf(KPOP_STYLE_OPTIONS, 'auto'),
  formatStyleLabel: labelOf(KPOP_STYLE_OPTIONS, 'auto'),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.kpopTransform({ userId, faceImage, style: styleOf(choice) });
    return { success: answer.success, picture: answer.kpop };
  },
};
