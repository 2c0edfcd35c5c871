import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

export const AGE_SLIDER_CONFIG = { min: 20, max: 100, step: 5 };

export const getAgeEmoji = (age: number) => {
  if (age < 50) return '👩🏻';
  return age < 70 ? '🧓🏻' : '👵🏻';
};

export const futureSelfConfig: TransformFeatureConfig = {
  featureKey: 'future_self',
  featureName: 'future_self',
  loadingFeatureType: 'futureSelf',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/hourglass.png`,
  footerType: 'futureSelf',
  timeConstant: 30_000,
  captureVariant: 'ageSlider',
  options: [],
  defaultValue: 50,
  exampleImages: [
    {
      before: 'future-self-input.jpg',
      after: 'future-self-output.jpg',
      afterLabelKey: 'face_skin_scanner.future_self_example_70',
    },
    {
      before: 'future-self-input-male.jpg',
      after: 'future-self-output-male.jpg',
      afterLabelKey: 'face_skin_scanner.future_self_example_65',
    },
  ],
  i18n: {
    ...transformTexts('future_self'),
    headerTitle: 'face_skin_scanner.future_self',
    screenTitle: 'face_skin_scanner.future_self_screen_title',
    screenSubtitle: 'face_skin_scanner.future_self_screen_subtitle',
    selectionTitle: 'face_skin_scanner.future_self_select_age',
    beforeLabel: 'face_skin_scanner.loading_now',
    afterLabel: 'face_skin_scanner.loading_future',
  },
  formatSuccessBadgeLabel: String,
  formatStyleLabel: (age, i18n) => i18n.t('face_skin_scanner.future_self_age_badge', { age }),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.futureSelf({ userId, faceImage, targetAge: Number(choice) });
    return { success: answer.success, picture: answer.future };
  },
};
