import { useQuery } from '@tanstack/react-query';
import { orIfNotFound } from '@/api/client/orIfNotFound';
import { cacheFor } from '@/api/keepPrevious';
import { queryClient } from '@/api/queryClient';
import { isKnown } from '@/base/numberFormatter';
import { parseDateTime } from '@/base/time/parseDateTime';
import { fetchList } from '@/mini-app-shared/fetchList';
import { type Amounts, fillMissingAmounts, NUTRIENTS, type NutrientKey } from '../amounts';
import { calorieTrackerApiClient } from './calorieTrackerApiClient';

const TOTALS = 'calorie_tracker_daily_totals';
const CACHE_MS = 6000;

const fetchDayTotals = async (userId: string, date: string, signal: AbortSignal): Promise<Amounts> => {
  const queries = { userId, date };
  const request = calorieTrackerApiClient.get('/calorieTrackerMealDataHandler/daily-totals', { queries, signal });
  const sums = await orIfNotFound(request, {});
  // An answer without any amount means that there was no meal.
  return NUTRIENTS.some(({ key }) => isKnown(sums[key])) ? sums : fillMissingAmounts();
};

export const useDayTotals = (userId: string, date: string) =>
  useQuery({
    queryKey: [TOTALS, userId, date],
    queryFn: ({ signal }) => fetchDayTotals(userId, date, signal),
    ...cacheFor(CACHE_MS),
  });

/** The days with logged meals in a period. */
export const useCalorieTrackerAvailableDates = (userId: string, startDate: string, endDate: string) =>
  useQuery({
    queryKey: ['calorie_tracker_available_dates', userId, startDate, endDate],
    queryFn: ({ signal }) =>
      fetchList(
        () =>
          calorieTrackerApiClient.get('/calorieTrackerMealDataHandler/dates', {
            queries: { userId, startDate, endDate },
            signal,
          }),
        ({ dates }) => dates,
      ),
    select: (dates) => dates.filter((day) => parseDateTime(day)),
  });

/** The totals of the given days, by day. Choosing another nutrient loads them again. Sends no request until `days` is known. */
export const usePeriodTotals = (userId: string, nutrient: NutrientKey, days: string[] | undefined) =>
  useQuery({
    queryKey: [TOTALS, userId, nutrient, ...(days ?? [])],
    queryFn: async ({ signal }): Promise<Record<string, Amounts>> => {
      const totals = await Promise.all(
        (days ?? []).map(async (day) => [day, await fetchDayTotals(userId, day, signal)] as const),
      );
      return Object.fromEntries(totals);
    },
    enabled: days !== undefined,
    ...cacheFor(CACHE_MS),
  });

/** Call this when a meal was added or deleted. */
export const resetTotals = (userId: string) => queryClient.resetQueries({ queryKey: [TOTALS, userId] });
