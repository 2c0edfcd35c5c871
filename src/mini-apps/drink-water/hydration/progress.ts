import type { DailyTotal, UserSettings } from '../api/waterReminderApiClient';

/** Of somebody who has told nothing of their body. */
const USUAL_GOAL = 2000;

export const dailyGoal = (settings: UserSettings | null | undefined) =>
  Number(settings?.recommendedDailyMl) || USUAL_GOAL;

/** A total of yesterday says nothing about today. */
export const drunkOn = (day: string, total: DailyTotal | null | undefined) => (total?.date === day ? total.totalMl : 0);

/** Whole percent, beyond 100 too. Multiplied first: halves, which go up, come out exact. */
export const progressPercent = (drunk: number, goal: number) => Math.round((drunk * 100) / goal);
