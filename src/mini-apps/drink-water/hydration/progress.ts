import type { DailyTotal, UserSettings } from '../api/waterReminderApiClient';

/** Of somebody who has told nothing of their body. */
const DEFAULT_GOAL_ML = 2000;

export const dailyGoal = (settings: UserSettings | null | undefined) =>
  Number(settings?.recommendedDailyMl) || DEFAULT_GOAL_ML;

/** A total of yesterday says nothing about today. */
export const intakeOn = (day: string, total: DailyTotal | null | undefined) =>
  total?.date === day ? total.totalMl : 0;

/** Whole percent, beyond 100 too. Multiplied first: halves, which go up, come out exact. */
export const progressPercent = (intake: number, goal: number) => Math.round((intake * 100) / goal);
