import { getAuthSession } from '@/api/session/authSession';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';
import { fastRecord } from '@/platform/storage/fastRecord';

/**
 * The keys of all that the health tools, the quiz and the chat store about a user on the phone. They are listed here because the
 * data has to be deleted even if a tool's code was never loaded. Data about the phone itself doesn't belong here, such as a daily
 * limit.
 */

/** Copies of data that a service keeps under the user's id. The next user loads their own. */
const SERVER_COPIES = [
  'baby_cry_analyzer_credits',
  'baby_cry_analyzer_referral_code',
  'baby_cry_analyzer_referral_link',
  'water_reminder_custom_cups',
  'water_reminder_daily_total',
  'water_reminder_settings',
] as const;

/** Data that exists only on this phone. */
const LOCAL_ONLY = [
  'baby_cry_analyzer_payer',
  'chat_unsent',
  'spiritual_wellness_last_personal_reading',
  'spiritual_wellness_last_tarot_reading',
  'spiritual_wellness_selected_sign',
  'spiritual_wellness_user_birth_data',
] as const;

/** Followed by the name of a quiz. The marketplace may add quizzes. */
const QUIZ_PROGRESS = 'quiz_progress_';

export type UserStorageKey = (typeof SERVER_COPIES | typeof LOCAL_ONLY)[number];

/** The local data of a member whose session has expired. */
const leftBehind = fastRecord('health_left_behind', { records: {} as Record<string, string> });

const localOnlyKeys = () => [...LOCAL_ONLY, ...fastKeyValueStore.keys().filter((key) => key.startsWith(QUIZ_PROGRESS))];

const readLocalOnly = () =>
  Object.fromEntries(
    localOnlyKeys().flatMap((key) => {
      const text = fastKeyValueStore.getString(key);
      return text === undefined ? [] : [[key, text]];
    }),
  );

const clearKeys = (keys: readonly string[]) => {
  for (const key of keys) fastKeyValueStore.delete(key);
};

/**
 * Call this at the app's start. A guest who signs in keeps the local data. A member whose session has expired gets theirs back,
 * but nobody else does. After a sign-out nothing is left.
 */
export const clearRecordsOnUserChange = () =>
  onUserChange(({ isSamePerson, isDataKept }) => {
    const { expired } = getAuthSession();
    clearKeys(SERVER_COPIES);
    if (expired) leftBehind.write({ records: readLocalOnly() });
    if (!isSamePerson) clearKeys(localOnlyKeys());
    if (expired) return;
    for (const [key, text] of Object.entries(isDataKept ? leftBehind.read().records : {})) {
      // Data that was stored since then is newer.
      if (fastKeyValueStore.getString(key) === undefined) fastKeyValueStore.set(key, text);
    }
    leftBehind.remove();
  });
