import { getAuthSession } from '@/api/session/authSession';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';
import { fastRecord } from '@/platform/storage/fastRecord';

/**
 * All that the health tools, the quiz and the chat keep of a person on the phone. The keys stand here, as they are
 * forgotten also when the tool's code was never loaded. What belongs to the phone, such as a day's limit or whether somebody
 * was asked for a review, is no such record.
 */

/** A service knows them better, under the person's id: whoever comes next reads their own. */
const SERVER_COPIES = [
  'baby_cry_analyzer_credits',
  'baby_cry_analyzer_referral_code',
  'baby_cry_analyzer_referral_link',
  'water_reminder_custom_cups',
  'water_reminder_daily_total',
  'water_reminder_settings',
] as const;

/** Only this phone knows them. */
const LOCAL_ONLY = [
  'baby_cry_analyzer_payer',
  'chat_unsent',
  'quiz_progress_filling',
  'quiz_progress_retainer',
  'quiz_progress_scaling',
  'quiz_progress_wisdom',
  'spiritual_wellness_last_personal_reading',
  'spiritual_wellness_last_tarot_reading',
  'spiritual_wellness_selected_sign',
  'spiritual_wellness_user_birth_data',
] as const;

export type UserStorageKey = (typeof SERVER_COPIES | typeof LOCAL_ONLY)[number];

/** What a member has left whose session ended by itself. */
const leftBehind = fastRecord('health_left_behind', { records: {} as Record<string, string> });

const readLocalOnly = () =>
  Object.fromEntries(
    LOCAL_ONLY.flatMap((key) => {
      const text = fastKeyValueStore.getString(key);
      return text === undefined ? [] : [[key, text]];
    }),
  );

const clearKeys = (keys: readonly UserStorageKey[]) => {
  for (const key of keys) fastKeyValueStore.delete(key);
};

/**
 * From the app's start on: a guest who signs in keeps what only this phone knows. A member whose session has ended finds it
 * again, and nobody else does. After a sign-out there is none.
 */
export const clearRecordsOnUserChange = () =>
  onUserChange(({ isSamePerson, isDataKept }) => {
    const { expired } = getAuthSession();
    clearKeys(SERVER_COPIES);
    if (expired) leftBehind.write({ records: readLocalOnly() });
    if (!isSamePerson) clearKeys(LOCAL_ONLY);
    if (expired) return;
    for (const [key, text] of Object.entries(isDataKept ? leftBehind.read().records : {})) {
      // What they have done since then is newer.
      if (fastKeyValueStore.getString(key) === undefined) fastKeyValueStore.set(key, text);
    }
    leftBehind.remove();
  });
