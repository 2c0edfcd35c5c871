import { storedRecord } from '@/platform/storage/storedRecord';
import { MINUTE } from '../time/units';
import { addOneSignalTag } from './oneSignalTags';
import { runSafely } from './runSafely';

const storedDurations = storedRecord<number[]>('onesignal_session_durations', []);
const storedAverage = storedRecord('onesignal_average_session_duration', 0);

/** Ten seconds. Shorter sessions don't count. */
const MIN_SESSION_MINUTES = 0.17;
const KEPT_SESSIONS = 30;

const toHundredths = (value: number) => Math.round(value * 100) / 100;

/** Updates the average duration of the last 30 sessions, and sends it to OneSignal. */
export const trackForegroundTime = (milliseconds: number) =>
  runSafely(async () => {
    const minutes = toHundredths(milliseconds / MINUTE);
    if (minutes < MIN_SESSION_MINUTES) return;
    const durations = [...(await storedDurations.read()), minutes].slice(-KEPT_SESSIONS);
    const average = toHundredths(durations.reduce((sum, duration) => sum + duration, 0) / durations.length);
    await storedDurations.write(durations);
    await storedAverage.write(average);
    addOneSignalTag({ key: 'avg_session_duration', value: String(average) });
  });
