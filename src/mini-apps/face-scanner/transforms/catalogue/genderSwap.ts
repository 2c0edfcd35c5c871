/*
 * Sets up the gender transform, where one choice of two selects the result label, the name in the
 * stored line and the targetGender of the request.
 */
import { transformFeature } from '../transformFeature';

/**
 * The const assertion keeps 'male' and 'female' as literal types; these values also become parts
 * of text keys below.
 */
const GENDER_OPTIONS = [
  { value: 'male', emoji: '👨🏻', labelKey: 'face_skin_scanner.gender_swap_male' },
  { value: 'female', emoji: '👩🏻', labelKey: 'face_skin_scanner.gender_swap_female' },
] as const;

/**
 * Shares the petTypeSelection capture variant with petTwin.ts, whose options have the same shape.
 */
export const genderSwapConfig = transformFeature('genderSwap', {
  featureKey: 'gender_swap',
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
  // 'female' gives gender_swap_female_version, so a new option needs a matching _version text.
  formatStyleLabel: (gender, { t }) => t(`face_skin_scanner.gender_swap_${gender}_version`),
  storedLine: 'face_skin_scanner.gender_swap_stored',
  // Anything but 'male' takes the female key, so the result is one of two defined texts.
  nameStored: (gender) => `face_skin_scanner.gender_swap_${gender === 'male' ? 'male' : 'female'}`,
  request: (targetGender) => ({ targetGender }),
});
