import type { Lookup } from '@/base/texts/lookup';
import { type Rules, requiredText } from '@/elements/inputs/rulesResolver';
import { storedRecord } from '@/platform/storage/storedRecord';

/** The values as the user typed them. `occupation` is free text, or a label from the list, in the language of that time. */
export type CalorieTrackerProfileValues = {
  gender: string;
  age: string;
  weight: string;
  height: string;
  workout_hours: string;
  occupation: string;
};

export const defaultProfile = (i18n: Lookup): CalorieTrackerProfileValues => ({
  gender: 'male',
  age: '30',
  weight: '70',
  height: '170',
  workout_hours: '3',
  occupation: i18n.t('calories.occupations')[0] ?? '',
});

export const profileRecord = (i18n: Lookup) => storedRecord('calorie_tracker_profile', defaultProfile(i18n));

const NUMBER = /^\d+([.,]\d*)?$/;

/** Accepts a decimal comma: "70,5" is 70.5. Returns `NaN` if the text isn't a number. */
const parseProfileNumber = (text: string) =>
  NUMBER.test(text.trim()) ? Number.parseFloat(text.trim().replace(',', '.')) : Number.NaN;

const HOURS_OF_WEEK = 168;

export const profileRules = (i18n: Lookup): Rules<CalorieTrackerProfileValues> => {
  const number =
    (name: string, highest = Number.POSITIVE_INFINITY) =>
    (value: unknown) => {
      const text = String(value ?? '');
      if (!text) return i18n.t('validations.required', { name });
      const typed = parseProfileNumber(text);
      if (Number.isNaN(typed)) return i18n.t('validations.numeric', { name });
      if (typed <= 0) return i18n.t('validations.greater_zero', { name });
      return typed > highest ? i18n.t('validations.max', { name, number: highest }) : undefined;
    };
  return {
    age: number(i18n.t('calories.age')),
    weight: number(i18n.t('calories.weight')),
    height: number(i18n.t('calories.height')),
    occupation: requiredText(i18n.t('validations.required', { name: i18n.t('calories.occupation') })),
    workout_hours: number(i18n.t('calories.workout_hours'), HOURS_OF_WEEK),
  };
};

/** Converts the profile for the service. Default values replace missing or invalid ones, and 0. */
export const profileFigures = (profile: CalorieTrackerProfileValues, i18n: Lookup) => {
  const usual = defaultProfile(i18n);
  const number = (key: keyof CalorieTrackerProfileValues) =>
    parseProfileNumber(profile[key]) || parseProfileNumber(usual[key]);
  return {
    gender: profile.gender || usual.gender,
    age: number('age'),
    weightKg: number('weight'),
    heightCm: number('height'),
    occupation: profile.occupation || usual.occupation,
    workoutHoursPerWeek: number('workout_hours'),
  };
};
