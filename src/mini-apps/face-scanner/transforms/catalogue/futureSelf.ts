/*
 * Sets up the age transform: the age picked by the user becomes the badge text and the targetAge
 * of the request.
 */
import { transformFeature } from '../transformFeature';

/**
 * Gives seventeen stops, 20, 25 and so on up to 100; the default of 50 below is the seventh.
 */
export const AGE_SLIDER_CONFIG = { min: 20, max: 100, step: 5 };

/**
 * Both bounds are exclusive: 49 gives the first face, 50 already the second, and 70 the third.
 */
export const getAgeEmoji = (age: number) => {
  if (age < 50) return '👩🏻';
  return age < 70 ? '🧓🏻' : '👵🏻';
};

/**
 * The cast on defaultValue widens 50 to number, so the choice isn't typed as that single literal.
 */
export const futureSelfConfig = transformFeature('futureSelf', {
  featureKey: 'future_self',
  icon: 'hourglass.png',
  footerType: 'futureSelf',
  timeConstant: 30_000,
  before: 'loading_now',
  after: 'loading_future',
  waiting: {
    title: 'loading_future_self',
    now: 'loading_now',
    stages: [
      'loading_analyzing_features',
      'loading_applying_age',
      'loading_generating_future',
      'loading_adding_details',
    ],
  },
  captureVariant: 'ageSlider',
  defaultValue: 50 as number,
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
  i18n: { resultDisclaimer: 'face_skin_scanner.future_self_result_disclaimer' },
  // Age 50 fills %{age}, which reads "Age 50" in English.
  formatStyleLabel: (age, { t }) => t('face_skin_scanner.future_self_age_badge', { age }),
  storedLine: 'face_skin_scanner.future_self_stored',
  request: (targetAge) => ({ targetAge }),
});
