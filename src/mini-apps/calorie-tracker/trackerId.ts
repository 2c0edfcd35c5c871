import { randomUUID } from 'expo-crypto';
import { useEffect, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const KEY = 'calorie_tracker_user_id';

/** Whoever knows it can read the meals: it must not be guessed. */
const makeId = () => BigInt(`0x${randomUUID().replaceAll('-', '')}`).toString(36);

let reading: Promise<string> | undefined;

const readId = async () => {
  try {
    const kept = await keyValueStore.getItem(KEY);
    if (kept) return kept;
    const made = makeId();
    await keyValueStore.setItem(KEY, made);
    return made;
  } catch (error) {
    reportError(error, { unless: ['QuotaExceededError', 'SecurityError'] });
    // Good for this once; the phone may keep the next one.
    reading = undefined;
    return makeId();
  }
};

/** Several pages may ask at the same time, and must not make an id each. */
const findId = () => {
  reading ??= readId();
  return reading;
};

/** The tracker knows a phone, not a person: its id is made here, and stays when somebody signs in or out. */
export const useTrackerId = () => {
  const [id, setId] = useState<string>();
  useEffect(() => {
    findId().then(setId);
  }, []);
  return id;
};
