import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

const STYLES = [
  'lob',
  'bob',
  'layer_cut',
  'curtain_bangs',
  'soft_wave',
  'straight_long',
  'ponytail',
  'korean_perm',
  'wolf_cut',
  'messy_bun',
  'half_up',
  'pixie_cut',
  'side_part',
  'blunt_cut',
  'shag',
  'feather_cut',
  'braids',
  'spiral_perm',
  'hime_cut',
  'baby_bangs',
] as const;

export const HAIRSTYLE_OPTIONS = STYLES.map((value) => ({
  value,
  image: `hair-${value.replace('_', '-')}.jpg`,
  labelKey: `face_skin_scanner.hairstyle_${value}` as const,
  descriptionKey: `face_skin_scanner.hairstyle_${value}_desc` as const,
}));

const styleOf = optionOf(HAIRSTYLE_OPTIONS, 'lob');

export const hairstyleConfig: TransformFeatureConfig = {
  featureKey: 'hairstyle',
  featureName: 'hairstyle',
  loadingFeatureType: 'hairstyle',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/hairstyle.png`,
  footerType: 'hairstyle',
  timeConstant: 20_000,
  captureVariant: 'styleImageGrid',
  options: HAIRSTYLE_OPTIONS,
  defaultValue: 'lob',
  exampleImages: [
    {
      before: 'hair-input-1.jpg',
      after: 'hair-output-baby-bangs.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.hairstyle_baby_bangs',
    },
    {
      before: 'hair-input-2.jpg',
      after: 'hair-output-spiral-perm.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.hairstyle_spiral_perm',
    },
  ],
  i18n: {
    ...transformTexts('hairstyle'),
    headerTitle: 'face_skin_scanner.hairstyle_try_on',
    screenTitle: 'face_skin_scanner.hairstyle_title',
    screenSubtitle: 'face_skin_scanner.hairstyle_subtitle',
    selectionTitle: 'face_skin_scanner.hairstyle_select_style',
    beforeLabel: 'face_skin_scanner.loading_original',
    afterLabel: 'face_skin_scanner.loading_new_style',
  },
  formatSuccessBadgeLabel: labelOf(HAIRSTYLE_OPTIONS, 'lob'),
  formatStyleLabel: labelOf(HAIRSTYLE_OPTIONS, 'lob'),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.hairstyle({ userId, faceImage, style: styleOf(choice) });
    return { success: answer.success, picture: answer.styled };
  },
};
