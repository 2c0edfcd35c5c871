import { toUtcDay } from '@/base/time/days';
import { isRecent } from '@/base/time/isRecent';
import { storedRecord } from '@/platform/storage/storedRecord';

/** How often each splash was shown: by UTC day, then by the splash's key. */
type Counts = Record<string, Record<string, number>>;

/** The number of health tools that open without any splash at first. */
const FREE_OPENS = 1;

const lastShown = storedRecord('splash:lastShown', 0);
const dailyCounts = storedRecord<Counts>('splash:dailyCounts', {});
const toolOpens = storedRecord('splash:globalMiniAppOpens', 0);
const isUsedToTools = storedRecord('splash:firstInstallThresholdMet', false);

const today = () => toUtcDay(new Date());

const countOn = (counts: Counts, day: string, key: string) => Number(counts[day]?.[key]) || 0;

type Limits = {
  key: string;
  dailyCap?: number;
  /** The shortest time since the last splash, in milliseconds. */
  pause?: number;
};

export const canShow = async ({ key, dailyCap = 1, pause = 0 }: Limits) => {
  if (isRecent(await lastShown.read(), pause, Date.now())) return false;
  return countOn(await dailyCounts.read(), today(), key) < dailyCap;
};

let isAnyShown = false;

/** Whether a splash was shown since the app's start. After one, the home's advertisement is no longer shown. */
export const wasAnySplashShown = () => isAnyShown;

export const countShowing = async (key: string) => {
  isAnyShown = true;
  const known = await dailyCounts.read();
  const day = today();
  const counts = { ...known, [day]: { ...known[day], [key]: countOn(known, day, key) + 1 } };
  const total = Object.keys(counts).reduce((sum, each) => sum + countOn(counts, each, key), 0);
  await lastShown.write(Date.now());
  await dailyCounts.write(counts);
  await storedRecord(`splash:totalCount:${key}`, 0).write(total);
};

/** Counts an opened health tool, and returns whether a splash may be shown before it. */
export const countToolOpen = async () => {
  const opens = (await toolOpens.read()) + 1;
  await toolOpens.write(opens);
  if (opens <= FREE_OPENS) return isUsedToTools.read();
  await isUsedToTools.write(true);
  return true;
};
