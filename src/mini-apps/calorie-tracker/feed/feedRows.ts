import { moderateScale } from '@/elements/scaling';
import type { DatedMeal, MealDay } from './mealDays';

/** All rows have known heights, so that the list can scroll to any of them without drawing those before it. */
export const DAY_HEIGHT = moderateScale(44);
export const MEAL_HEIGHT = moderateScale(84);

type RowLayout = { key: string; top: number; height: number };

export type FeedRow = RowLayout &
  ({ kind: 'day'; day: string } | ({ kind: 'meal'; isLast: boolean } & DatedMeal) | { kind: 'fact' });

export const feedRows = (days: MealDay[], factHeight: number): FeedRow[] => {
  const rows: FeedRow[] = [];
  let top = 0;
  for (const { day, meals } of days) {
    rows.push({ kind: 'day', day, key: day, top, height: DAY_HEIGHT });
    top += DAY_HEIGHT;
    for (const [index, one] of meals.entries()) {
      const isLast = index === meals.length - 1;
      rows.push({ kind: 'meal', ...one, isLast, key: one.meal.id, top, height: MEAL_HEIGHT });
      top += MEAL_HEIGHT;
    }
  }
  if (days.length > 0) rows.push({ kind: 'fact', key: 'fact', top, height: factHeight });
  return rows;
};

/** The scroll offset at which the newest meal is right below its day's header. */
export const newestOffset = (rows: FeedRow[]) => {
  const newest = rows.findLast(({ kind }) => kind === 'meal');
  return newest ? newest.top - DAY_HEIGHT : 0;
};

/**
 * The day at the top of the visible area, or the newest one at the end of the list. A day doesn't count if less than a quarter of
 * a meal is still visible.
 */
export const dayAt = (rows: FeedRow[], offset: number, height: number) => {
  const last = rows.at(-1);
  const isAtEnd = last && offset + height >= last.top + last.height - 1;
  const top = isAtEnd ? last.top : offset + MEAL_HEIGHT / 4;
  const row = rows.findLast((one) => one.kind === 'day' && one.top <= top);
  return row?.kind === 'day' ? row.day : undefined;
};
