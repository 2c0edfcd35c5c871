import { onForgotten } from '@/api/session/forgetUser';
import { reportError } from '@/platform/errorReports/reportError';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/**
 * All that the health tools and the quiz keep of a person on the phone. The keys stand here, and not with the tools, because they are
 * forgotten also when the tool's code was never loaded. What belongs to the phone, such as a day's limit or whether
 * somebody was asked for a review, is no such record.
 */
const PERSON_KEYS = [
  'baby_cry_analyzer_credits',
  'baby_cry_analyzer_referral_code',
  'baby_cry_analyzer_referral_link',
  'quiz_progress_filling',
  'quiz_progress_retainer',
  'quiz_progress_scaling',
  'quiz_progress_wisdom',
  'spiritual_wellness_last_personal_reading',
  'spiritual_wellness_last_tarot_reading',
  'spiritual_wellness_selected_sign',
  'spiritual_wellness_user_birth_data',
  'water_reminder_custom_cups',
  'water_reminder_daily_total',
  'water_reminder_settings',
] as const;

/** The same, in the slow store. */
const SLOW_PERSON_KEYS = ['@air_quality_settings'];

export type PersonKey = (typeof PERSON_KEYS)[number];

/** From the app's start on, a sign-out and a sign-in take them away. */
export const forgetPersonRecords = () =>
  onForgotten(() => {
    for (const key of PERSON_KEYS) fastKeyValueStore.delete(key);
    for (const key of SLOW_PERSON_KEYS) keyValueStore.removeItem(key).catch(reportError);
  });
