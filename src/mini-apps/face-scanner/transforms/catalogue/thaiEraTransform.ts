import { transformFeature } from '../transformFeature';

const ERAS = ['1960s', '1970s', '1980s', '1990s', '2000s', '2010s'] as const;

export const thaiEraTransformConfig = transformFeature('thaiEraTransform', {
  featureKey: 'thai_era',
  country: 'th',
  cardName: 'thai_era',
  footerType: 'thaiEra',
  after: 'loading_era_look',
  waiting: {
    title: 'loading_time_traveling',
    stages: ['loading_analyzing_features', 'loading_applying_era', 'loading_adding_period', 'loading_completing'],
  },
  captureVariant: 'styleImageGrid',
  options: ERAS.map((value) => ({
    value,
    image: `thai-era-${value}.jpg`,
    labelKey: `face_skin_scanner.thai_era_${value}`,
    descriptionKey: `face_skin_scanner.thai_era_${value}_desc`,
  })),
  defaultValue: '1980s',
  exampleLabel: 'face_skin_scanner.loading_your_photo',
  exampleImages: [
    {
      before: 'thai-era-input-1.jpg',
      after: 'thai-era-output-2000s.jpg',
      afterLabelKey: 'face_skin_scanner.thai_era_2000s',
    },
    {
      before: 'thai-era-input-2.jpg',
      after: 'thai-era-output-80s.jpg',
      afterLabelKey: 'face_skin_scanner.thai_era_1980s',
    },
  ],
  formatStyleLabel: (era, { t }) =>
    t('face_skin_scanner.thai_era_transform_success_badge_style', { era: t(`face_skin_scanner.thai_era_${era}`) }),
  request: (era) => ({ era }),
});
