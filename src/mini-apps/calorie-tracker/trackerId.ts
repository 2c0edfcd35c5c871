import { randomUUID } from 'expo-crypto';
import { useEffect, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const KEY = 'calorie_tracker_user_id';

/** Must be impossible to guess, as the service shows the meals to anybody who knows the id. */
const makeId = () => BigInt(`0x${randomUUID().replaceAll('-', '')}`).toString(36);

let reading: Promise<string> | undefined;

const ensureId = async () => {
  try {
    const kept = await keyValueStore.getItem(KEY);
    if (kept) return kept;
    const made = makeId();
    await keyValueStore.setItem(KEY, made);
    return made;
  } catch (error) {
    reportError(error, { unless: ['QuotaExceededError', 'SecurityError'] });
    // The storage failed: this id is lost when the page closes. The next call tries to store one again.
    reading = undefined;
    return makeId();
  }
};

/** All callers share one promise: otherwise two pages that open at the same time would create two ids. */
const findId = () => {
  reading ??= ensureId();
  return reading;
};

/** The tracker's id for this phone. It is created on the phone, and doesn't change when a user signs in or out. */
export const useTrackerId = () => {
  const [id, setId] = useState<string>();
  useEffect(() => {
    findId().then(setId);
  }, []);
  return id;
};
