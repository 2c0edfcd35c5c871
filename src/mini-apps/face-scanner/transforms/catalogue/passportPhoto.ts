import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

const DOCUMENTS = [
  { value: 'thai_id', emoji: '🪪' },
  { value: 'thai_passport', emoji: '🇹🇭' },
  { value: 'thai_drivers', emoji: '🚗' },
  { value: 'resume', emoji: '📄' },
  { value: 'japan_visa', emoji: '🇯🇵' },
  { value: 'korea_visa', emoji: '🇰🇷' },
  { value: 'china_visa', emoji: '🇨🇳' },
  { value: 'us_visa', emoji: '🇺🇸' },
] as const;

export const PASSPORT_TYPE_OPTIONS = DOCUMENTS.map((document) => ({
  ...document,
  labelKey: `face_skin_scanner.passport_type_${document.value}` as const,
  sizeKey: `face_skin_scanner.passport_size_${document.value}` as const,
}));

const photoTypeOf = optionOf(PASSPORT_TYPE_OPTIONS, 'thai_id');

export const passportPhotoConfig: TransformFeatureConfig = {
  featureKey: 'passport',
  featureName: 'passport_photo',
  loadingFeatureType: 'passportPhoto',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/passport-photo.png`,
  footerType: 'passport',
  skipFooter: true,
  showSupportedDocuments: true,
  timeConstant: 25_000,
  captureVariant: 'typeSelection',
  options: PASSPORT_TYPE_OPTIONS,
  defaultValue: 'thai_id',
  exampleImages: [{ before: 'passport-input-1.jpg', after: 'passport-output-1.jpg' }],
  i18n: {
    ...transformTexts('passport_photo'),
    headerTitle: 'face_skin_scanner.passport_photo',
    screenTitle: 'face_skin_scanner.passport_photo_title',
    screenSubtitle: 'face_skin_scanner.passport_photo_subtitle',
    selectionTitle: 'face_skin_scanner.passport_photo_select_type',
    beforeLabel: 'face_skin_scanner.loading_original',
    afterLabel: 'face_skin_scanner.loading_passport',
  },
  formatSuccessBadgeLabel: labelOf(PASSPORT_TYPE_OPTIONS, 'thai_id'),
  formatStyleLabel: labelOf(PASSPORT_TYPE_OPTIONS, 'thai_id', ({ sizeKey }) => sizeKey),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.passportPhoto({ userId, faceImage, photoType: photoTypeOf(choice) });
    return { success: answer.success, picture: answer.passport, specs: answer.specs };
  },
};
