import type { DailyTotal, UserSettings } from '../api/waterReminderApiClient';

/** Used until the service has calculated the user's own goal. */
const DEFAULT_GOAL_ML = 2000;

export const dailyGoal = (settings: UserSettings | null | undefined) =>
  Number(settings?.recommendedDailyMl) || DEFAULT_GOAL_ML;

/** If the total is from another day, today's isn't known yet and counts as 0. */
export const intakeOn = (day: string, total: DailyTotal | null | undefined) =>
  total?.date === day ? total.totalMl : 0;

/** Can exceed 100. Dividing first would lose precision: 2050 of 2000 ml would round to 102 instead of 103. */
export const progressPercent = (intake: number, goal: number) => Math.round((intake * 100) / goal);
