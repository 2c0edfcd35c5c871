import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

const GENDER_OPTIONS = [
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

export const genderSwapConfig = transformFeature('genderSwap', {
  featureKey: 'gender_swap',
  historyTitle: 'face_skin_scanner.settings_gender_swap',
  footerType: 'genderSwap',
  timeConstant: 30_000,
  before: 'loading_original',
  after: 'loading_transformed',
  waiting: {
    title: 'loading_transforming',
    stages: ['loading_analyzing_structure', 'loading_applying_features', 'loading_refining', 'loading_adding_touches'],
  },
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
    headerTitle: 'face_skin_scanner.gender_swap',
    cardSubtitle: 'face_skin_scanner.gender_swap_subtitle',
    screenTitle: 'face_skin_scanner.gender_swap_screen_title',
    screenSubtitle: 'face_skin_scanner.gender_swap_screen_subtitle',
    selectionTitle: 'face_skin_scanner.gender_swap_select_gender',
  },
  formatSuccessBadgeLabel: labelOf(GENDER_OPTIONS, 'female'),
  formatStyleLabel: labelOf(GENDER_OPTIONS, 'female', ({ versionKey }) => versionKey),
  formatHistoryLine: (gender, i18n) => {
    if (!gender) return i18n.t('face_skin_scanner.history_gender_swap_default');
    const name = gender === 'male' ? 'male' : 'female';
    return i18n.t('face_skin_scanner.history_gender_swap_target', {
      gender: i18n.t(`face_skin_scanner.history_gender_swap_${name}`),
    });
  },
  request: (choice) => ({ targetGender: targetGenderOf(choice) }),
});
