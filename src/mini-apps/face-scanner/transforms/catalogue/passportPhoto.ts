/*
 * Sets up the ID photo transform: the chosen document decides the size shown as the label and goes
 * out as the photoType of the request.
 */
import { transformFeature } from '../transformFeature';

/**
 * Each value is also the ending of two text keys, so renaming one affects the texts as well as the
 * request.
 */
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

/**
 * 'us_visa' gets passport_type_us_visa as its name and passport_size_us_visa as its description.
 */
export const passportPhotoConfig = transformFeature('passportPhoto', {
  featureKey: 'passport',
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
  options: DOCUMENTS.map((document) => ({
    ...document,
    labelKey: `face_skin_scanner.passport_type_${document.value}`,
    descriptionKey: `face_skin_scanner.passport_size_${document.value}`,
  })),
  defaultValue: 'thai_id',
  exampleImages: [{ before: 'passport-input-1.jpg', after: 'passport-output-1.jpg' }],
  i18n: {
    disclaimer: 'face_skin_scanner.passport_photo_disclaimer',
    resultDisclaimer: 'face_skin_scanner.passport_photo_result_disclaimer',
  },
  // Shows the size, not the document's name: 'thai_id' reads "2.5×3 cm" in English.
  formatStyleLabel: (document, { t }) => t(`face_skin_scanner.passport_size_${document}`),
  // Sends the document type alone; no measurements go with it.
  request: (photoType) => ({ photoType }),
});
