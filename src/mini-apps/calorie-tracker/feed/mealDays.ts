import { toIsoDay } from '@/base/time/days';
import { parseDateTime } from '@/base/time/parseDateTime';
import type { ListedMeal } from '../api/calorieTrackerApiClient';

export type DatedMeal = { meal: ListedMeal; moment: Date };
export type MealDay = { day: string; meals: DatedMeal[] };

/** Groups meals by day, the oldest first. Meals without a valid time are left out. */
export const groupMealsByDate = (meals: ListedMeal[]): MealDay[] => {
  const dated = meals
    .flatMap((meal) => {
      const moment = parseDateTime(meal.timestamp);
      return moment ? { meal, moment } : [];
    })
    .sort((a, b) => a.moment.getTime() - b.moment.getTime());
  const days = new Map<string, DatedMeal[]>();
  for (const one of dated) {
    const day = toIsoDay(one.moment);
    const known = days.get(day);
    if (known) known.push(one);
    else days.set(day, [one]);
  }
  return [...days].map(([day, inDay]) => ({ day, meals: inDay }));
};
