import { useQuery } from '@tanstack/react-query';
import { orNone } from '@/api/client/orNone';
import { keptFor } from '@/api/keepPrevious';
import { readMoment } from '@/base/time/readMoment';
import { isKnown } from '@/base/written';
import { readList } from '@/health/readList';
import { type Amounts, countAmounts, NUTRIENTS, type NutrientKey } from '../amounts';
import { calorieClient } from './calorieClient';

const SHORT = 6000;

const readDay = async (userId: string, date: string, signal: AbortSignal): Promise<Amounts> => {
  const queries = { userId, date };
  const asked = calorieClient.get('/calorieTrackerMealDataHandler/daily-totals', { queries, signal });
  const sums = await orNone(asked, {});
  // There was no meal.
  return NUTRIENTS.some(({ key }) => isKnown(sums[key])) ? sums : countAmounts();
};

export const useDayTotals = (userId: string, date: string) =>
  useQuery({
    queryKey: ['calorie_tracker_daily_totals', userId, date],
    queryFn: ({ signal }) => readDay(userId, date, signal),
    ...keptFor(SHORT),
  });

/** The days on which something was eaten. */
export const useEatingDays = (userId: string, startDate: string, endDate: string) =>
  useQuery({
    queryKey: ['calorie_tracker_available_dates', userId, startDate, endDate],
    queryFn: ({ signal }) =>
      readList(
        () =>
          calorieClient.get('/calorieTrackerMealDataHandler/dates', {
            queries: { userId, startDate, endDate },
            signal,
          }),
        ({ dates }) => dates,
      ),
    select: (dates) => dates.filter((day) => readMoment(day)),
  });

/** What each of some days adds up to, by day, read anew for each nutrient. `days` is missing until it is known. */
export const usePeriodTotals = (userId: string, nutrient: NutrientKey, days: string[] | undefined) =>
  useQuery({
    queryKey: ['calorie_tracker_daily_totals_period', userId, nutrient, ...(days ?? [])],
    queryFn: async ({ signal }): Promise<Record<string, Amounts>> => {
      const totals = await Promise.all(
        (days ?? []).map(async (day) => [day, await readDay(userId, day, signal)] as const),
      );
      return Object.fromEntries(totals);
    },
    enabled: days !== undefined,
    ...keptFor(SHORT),
  });
