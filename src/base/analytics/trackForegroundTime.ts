import { storedRecord } from '@/platform/storage/storedRecord';
import { addOneSignalTag } from './oneSignalTags';
import { runSafely } from './runSafely';

const storedDurations = storedRecord<number[]>('onesignal_session_durations', []);
const storedAverage = storedRecord('onesignal_average_session_duration', 0);

/** Minutes. A glance of under ten seconds is no visit. */
const MIN_VISIT_MINUTES = 0.17;
const KEPT_VISITS = 30;

const toHundredths = (value: number) => Math.round(value * 100) / 100;

/** Takes a visit into the average of the last 30 and tells the push service. */
export const trackForegroundTime = (milliseconds: number) =>
  runSafely(async () => {
    const minutes = toHundredths(milliseconds / 60_000);
    if (minutes < MIN_VISIT_MINUTES) return;
    const durations = [...(await storedDurations.read()), minutes].slice(-KEPT_VISITS);
    const average = toHundredths(durations.reduce((sum, duration) => sum + duration, 0) / durations.length);
    await storedDurations.write(durations);
    await storedAverage.write(average);
    addOneSignalTag({ key: 'avg_session_duration', value: String(average) });
  });
