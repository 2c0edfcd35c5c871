import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

export const PET_TYPE_OPTIONS = [
  {
    value: 'dog',
    emoji: '🐕',
    labelKey: 'face_skin_scanner.pet_twin_dog',
    twinKey: 'face_skin_scanner.pet_twin_your_dog_twin',
  },
  {
    value: 'cat',
    emoji: '🐱',
    labelKey: 'face_skin_scanner.pet_twin_cat',
    twinKey: 'face_skin_scanner.pet_twin_your_cat_twin',
  },
] as const;

const petTypeOf = optionOf(PET_TYPE_OPTIONS, 'cat');

export const petTwinConfig: TransformFeatureConfig = {
  featureKey: 'pet_twin',
  featureName: 'pet_twin',
  loadingFeatureType: 'petTwin',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/pet-twin.png`,
  footerType: 'petTwin',
  timeConstant: 35_000,
  captureVariant: 'petTypeSelection',
  options: PET_TYPE_OPTIONS,
  defaultValue: 'dog',
  exampleImages: [
    {
      before: 'pet-twin-input-1.jpg',
      after: 'pet-twin-output-dog-1.jpg',
      afterLabelKey: 'face_skin_scanner.pet_twin_dog_twin',
    },
    {
      before: 'pet-twin-input-2.jpg',
      after: 'pet-twin-output-cat-1.jpg',
      afterLabelKey: 'face_skin_scanner.pet_twin_cat_twin',
    },
  ],
  i18n: {
    ...transformTexts('pet_twin'),
    headerTitle: 'face_skin_scanner.pet_twin',
    screenTitle: 'face_skin_scanner.pet_twin_screen_title',
    screenSubtitle: 'face_skin_scanner.pet_twin_screen_subtitle',
    selectionTitle: 'face_skin_scanner.pet_twin_select_type',
    beforeLabel: 'face_skin_scanner.loading_you',
    afterLabel: 'face_skin_scanner.loading_pet_twin',
  },
  formatSuccessBadgeLabel: labelOf(PET_TYPE_OPTIONS, 'cat'),
  formatStyleLabel: labelOf(PET_TYPE_OPTIONS, 'cat', ({ twinKey }) => twinKey),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.petTwin({ userId, faceImage, petType: petTypeOf(choice) });
    return { success: answer.success, picture: answer.pet };
  },
};
