import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { storedRecord } from '@/platform/storage/storedRecord';
import { toIsoDay } from '../time/days';
import { addOneSignalTag } from './oneSignalTags';
import { runSafely } from './runSafely';

/** The launches of the last 30 days, by local day. */
type LaunchDays = Record<string, { date: string; sessions: string[] }>;

const storedTotal = storedRecord('onesignal_total_sessions', 0);
const storedLast = storedRecord('onesignal_last_session', '');
const storedDays = storedRecord<LaunchDays>('onesignal_sessions_detailed', {});

const addLaunch = (days: LaunchDays, now: Date): LaunchDays => {
  const today = startOfDay(now);
  const cutoff = subDays(today, 30);
  const recent = Object.entries(days).filter(([, { date }]) => new Date(date) > cutoff);
  const key = toIsoDay(today);
  const sessions = [...(days[key]?.sessions ?? []), now.toISOString()];
  return { ...Object.fromEntries(recent), [key]: { date: today.toISOString(), sessions } };
};

export const trackLaunch = () =>
  runSafely(async () => {
    const now = new Date();
    const count = (await storedTotal.read()) + 1;
    const last = await storedLast.read();
    const daysAgo = (last && differenceInCalendarDays(now, new Date(last))) || 0;
    const days = addLaunch(await storedDays.read(), now);

    await storedDays.write(days);
    await storedTotal.write(count);
    await storedLast.write(now.toISOString());
    addOneSignalTag({ key: 'session_count', value: String(count) });
    addOneSignalTag({ key: 'last_session_days_ago', value: String(daysAgo) });
  });
