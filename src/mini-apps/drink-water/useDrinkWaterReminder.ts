import { useQuery } from '@tanstack/react-query';
import { useNow } from '@/base/time/useNow';
import { cupsQuery } from './api/cups';
import { totalQuery, weekQuery } from './api/drinks';
import { settingsQuery } from './api/settings';
import { bangkokDay, nextBangkokDay } from './hydration/bangkokDay';
import { dailyGoal, intakeOn, progressPercent } from './hydration/progress';

/** All data of the page: first what was stored on the phone at the last visit, then the service's answers. */
export const useDrinkWaterReminder = (userId: string) => {
  const today = bangkokDay(useNow(nextBangkokDay));
  const settings = useQuery(settingsQuery(userId));
  const dailyTotal = useQuery(totalQuery(userId, today));
  const weeklyStats = useQuery(weekQuery(userId, today));
  const customCups = useQuery(cupsQuery(userId));

  const reads = [settings, dailyTotal, weeklyStats, customCups];
  const goal = dailyGoal(settings.data);
  const intake = intakeOn(today, dailyTotal.data);
  return {
    settings: settings.data ?? undefined,
    dailyTotal,
    weeklyStats,
    customCups: customCups.data,
    goal,
    /** The settings couldn't be loaded. With the default goal, users might be told too early that they have drunk enough. */
    isGoalUnknown: settings.data === undefined && settings.errorUpdateCount > 0,
    intake,
    percent: progressPercent(intake, goal),
    /** There is nothing to show yet. */
    isLoading: !dailyTotal.data && reads.some(({ isFetched }) => !isFetched),
    refreshAll: () => Promise.all(reads.map(({ refetch }) => refetch())),
  };
};
