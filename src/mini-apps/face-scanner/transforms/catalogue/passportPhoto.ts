import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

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

const PASSPORT_TYPE_OPTIONS = DOCUMENTS.map((document) => ({
  ...document,
  labelKey: `face_skin_scanner.passport_type_${document.value}` as const,
  sizeKey: `face_skin_scanner.passport_size_${document.value}` as const,
}));

const photoTypeOf = optionOf(PASSPORT_TYPE_OPTIONS, 'thai_id');

export const passportPhotoConfig = transformFeature('passportPhoto', {
  featureKey: 'passport',
  historyTitle: 'face_skin_scanner.settings_passport_photo',
  footerType: 'passport',
  skipFooter: true,
  showSupportedDocuments: true,
  timeConstant: 25_000,
  before: 'loading_original',
  after: 'loading_passport',
  waiting: {
    title: 'loading_creating_passport',
    time: 'loading_time_30s',
    stages: [
      'loading_detecting_face',
      'loading_adjusting_background',
      'loading_applying_requirements',
      'loading_final_adjustments',
    ],
  },
  captureVariant: 'typeSelection',
  options: PASSPORT_TYPE_OPTIONS,
  defaultValue: 'thai_id',
  exampleImages: [{ before: 'passport-input-1.jpg', after: 'passport-output-1.jpg' }],
  i18n: {
    headerTitle: 'face_skin_scanner.passport_photo',
    cardSubtitle: 'face_skin_scanner.passport_subtitle',
    screenTitle: 'face_skin_scanner.passport_photo_title',
    screenSubtitle: 'face_skin_scanner.passport_photo_subtitle',
    selectionTitle: 'face_skin_scanner.passport_photo_select_type',
  },
  formatSuccessBadgeLabel: labelOf(PASSPORT_TYPE_OPTIONS, 'thai_id'),
  formatStyleLabel: labelOf(PASSPORT_TYPE_OPTIONS, 'thai_id', ({ sizeKey }) => sizeKey),
  formatHistoryLine: (type, i18n) => String(type || i18n.t('face_skin_scanner.history_passport_default')),
  request: (choice) => ({ photoType: photoTypeOf(choice) }),
});
