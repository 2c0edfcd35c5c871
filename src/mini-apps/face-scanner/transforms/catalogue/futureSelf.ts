import { transformFeature } from '../transformFeature';

export const AGE_SLIDER_CONFIG = { min: 20, max: 100, step: 5 };

export const getAgeEmoji = (age: number) => {
  if (age < 50) return '👩🏻';
  return age < 70 ? '🧓🏻' : '👵🏻';
};

export const futureSelfConfig = transformFeature('futureSelf', {
  featureKey: 'future_self',
  icon: 'hourglass.png',
  historyTitle: 'face_skin_scanner.settings_future_self',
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
    headerTitle: 'face_skin_scanner.future_self',
    cardSubtitle: 'face_skin_scanner.future_self_subtitle',
    screenTitle: 'face_skin_scanner.future_self_screen_title',
    screenSubtitle: 'face_skin_scanner.future_self_screen_subtitle',
    selectionTitle: 'face_skin_scanner.future_self_select_age',
  },
  formatSuccessBadgeLabel: String,
  formatStyleLabel: (age, i18n) => i18n.t('face_skin_scanner.future_self_age_badge', { age }),
  formatHistoryLine: (age, i18n) =>
    age
      ? i18n.t('face_skin_scanner.history_future_self_subtitle', { age })
      : i18n.t('face_skin_scanner.history_future_self_default'),
  request: (age) => ({ targetAge: Number(age) }),
});
