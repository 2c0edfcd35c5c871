import type { z } from 'zod';
import type { waterReminderApiEndpoints } from '@/mini-apps/drink-water/api/endpoints';

type Body = Omit<z.output<typeof waterReminderApiEndpoints.calculateIntake.body>, 'userId'>;

const ML_PER_KG = { male: 35, female: 31, other: 33 };
const ACTIVITY = { low: 0, moderate: 250, high: 600 };
const HEAT = { indoor: 0, outdoor: 500 };

/** The limit in millilitres, however heavy the user claims to be. */
const MOST = 6000;

/** The daily goal in millilitres, rounded to 50. */
export const dailyGoal = ({ weightKg, gender, activityLevel, workEnvironment }: Body) => {
  const need = weightKg * ML_PER_KG[gender] + ACTIVITY[activityLevel] + HEAT[workEnvironment];
  return Math.min(Math.max(Math.round(need / 50) * 50, 1000), MOST);
};
