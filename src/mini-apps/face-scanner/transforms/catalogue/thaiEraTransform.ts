import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

const STYLES = ['1960s', '1970s', '1980s', '1990s', '2000s', '2010s'] as const;

const THAI_ERA_OPTIONS = STYLES.map((value) => ({
  value,
  image: `thai-era-${value}.jpg`,
  labelKey: `face_skin_scanner.thai_era_${value}` as const,
  descriptionKey: `face_skin_scanner.thai_era_${value}_desc` as const,
}));

const eraName = labelOf(THAI_ERA_OPTIONS, '1980s');

const eraOf = optionOf(THAI_ERA_OPTIONS, '1980s');

export const thaiEraTransformConfig = transformFeature('thaiEraTransform', {
  featureKey: 'thai_era',
  country: 'th',
  cardName: 'thai_era',
  historyTitle: 'face_skin_scanner.settings_thai_era',
  footerType: 'thaiEra',
  timeConstant: 35_000,
  before: 'loading_you',
  after: 'loading_era_look',
  waiting: {
    title: 'loading_time_traveling',
    stages: ['loading_analyzing_features', 'loading_applying_era', 'loading_adding_period', 'loading_completing'],
  },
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
    headerTitle: 'face_skin_scanner.thai_era',
    cardSubtitle: 'face_skin_scanner.thai_era_subtitle',
    screenTitle: 'face_skin_scanner.thai_era_transform_title',
    screenSubtitle: 'face_skin_scanner.thai_era_transform_subtitle',
    selectionTitle: 'face_skin_scanner.thai_era_transform_select_era',
  },
  formatSuccessBadgeLabel: eraName,
  formatStyleLabel: (era, i18n) =>
    i18n.t('face_skin_scanner.thai_era_transform_success_badge_style', { era: eraName(era, i18n) }),
  formatHistoryLine: (era, i18n) => String(era || i18n.t('face_skin_scanner.history_thai_era_default')),
  request: (choice) => ({ era: eraOf(choice) }),
});
