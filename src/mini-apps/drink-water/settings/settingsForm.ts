import type { BodyProfile, UserSettings } from '../api/waterReminderApiClient';

export type SettingsForm = {
  gender: BodyProfile['gender'];
  /** As it was typed. */
  weight: string;
  activityLevel?: BodyProfile['activityLevel'];
  workEnvironment?: BodyProfile['workEnvironment'];
  isReminded: boolean;
};

export const defaultForm: SettingsForm = { gender: 'male', weight: '70', isReminded: true };

/** Fills the form with the saved settings. Fields that were never saved stay as they are. */
export const fillForm = (form: SettingsForm, settings: UserSettings = {}): SettingsForm => ({
  gender: settings.gender || form.gender,
  weight: settings.weightKg ? String(settings.weightKg) : form.weight,
  activityLevel: settings.activityLevel || form.activityLevel,
  workEnvironment: settings.workEnvironment || form.workEnvironment,
  isReminded: settings.notificationEnabled ?? form.isReminded,
});

/** Parses the kilograms at the start of a text such as "62.5 kg" or "62,5". `undefined` if there is no number above 0. */
export const parseWeight = (text: string) => {
  const weight = Number.parseFloat(text.replace(',', '.'));
  return weight > 0 && Number.isFinite(weight) ? weight : undefined;
};

const GENDERS = { male: 'Male', female: 'Female', other: 'LGBTQ+' };
const LEVELS = { low: 'Low', moderate: 'Moderate', high: 'High' };
const ENVIRONMENTS = { indoor: 'Indoor (AC)', outdoor: 'Outdoor (Sun)' };
const NOT_SPECIFIED = 'Not specified';

/** The form's values for analytics, in English for every language. */
export const propertiesOf = (form: SettingsForm, weight: number) => ({
  gender: GENDERS[form.gender],
  weight,
  activityLevel: form.activityLevel ? LEVELS[form.activityLevel] : NOT_SPECIFIED,
  workEnvironment: form.workEnvironment ? ENVIRONMENTS[form.workEnvironment] : NOT_SPECIFIED,
  pushNotifications: form.isReminded ? ('on' as const) : ('off' as const),
});
