import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

export const GENDER_OPTIONS = [
  {
    value: 'male',
    emoji: '👨🏻',
    labelKey: 'face_skin_scanner.gender_swap_male',
    versionKey: 'face_skin_scanner.gender_swap_male_version',
  },
  {
    value: 'female',
    emoji: '👩🏻',
    labelKey: 'face_skin_scanner.gender_swap_female',
    versionKey: 'face_skin_scanner.gender_swap_female_version',
  },
] as const;

const targetGenderOf = optionOf(GENDER_OPTIONS, 'female');

export const genderSwapConfig: TransformFeatureConfig = {
  featureKey: 'gender_swap',
  featureName: 'gender_swap',
  loadingFeatureType: 'genderSwap',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/gender-swap.png`,
  footerType: 'genderSwap',
  timeConstant: 30_000,
  captureVariant: 'petTypeSelection',
  options: GENDER_OPTIONS,
  defaultValue: 'female',
  exampleImages: [
    {
      before: 'gender-swap-input-female.jpg',
      after: 'gender-swap-output-male.jpg',
      beforeLabelKey: 'face_skin_scanner.gender_swap_female',
      afterLabelKey: 'face_skin_scanner.gender_swap_male',
    },
    {
      before: 'gender-swap-input.jpg',
      after: 'gender-swap-output.jpg',
      beforeLabelKey: 'face_skin_scanner.gender_swap_male',
      afterLabelKey: 'face_skin_scanner.gender_swap_female',
    },
  ],
  i18n: {
    ...transformTexts('gender_swap'),
    headerTitle: 'face_skin_scanner.gender_swap',
    screenTitle: 'face_skin_scanner.gender_swap_screen_title',
    screenSubtitle: 'face_skin_scanner.gender_swap_screen_subtitle',
    selectionTitle: 'face_skin_scanner.gender_swap_select_gender',
    beforeLabel: 'face_skin_scanner.loading_original',
    afterLabel: 'face_skin_scanner.loading_transformed',
  },
  formatSuccessBadgeLabel: labelOf(GENDER_OPTIONS, 'female'),
  formatStyleLabel: labelOf(GENDER_OPTIONS, 'female', ({ versionKey }) => versionKey),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.genderSwap({
      userId,
      faceImage,
      targetGender: targetGenderOf(choice),
    });
    return { success: answer.success, picture: answer.swapped };
  },
};
