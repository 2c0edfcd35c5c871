import { orIfNotFound } from '@/api/client/orIfNotFound';
import { keepPrevious } from '@/api/keepPrevious';
import { queryClient } from '@/api/queryClient';
import { isKnown } from '@/base/numberFormatter';
import { i18n } from '@/base/texts/i18n';
import { fetchList } from '@/mini-app-shared/fetchList';
import { isHealthUser } from '@/mini-app-shared/healthUser';
import { userRecord } from '@/mini-app-shared/userRecord';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { bangkokDay } from '../hydration/bangkokDay';
import { invalidateCups } from './cups';
import { type DailyTotal, type Drink, waterReminderApiClient } from './waterReminderApiClient';

const totalRecord = userRecord<DailyTotal | null>('water_reminder_daily_total', null);

const fetchTotal = async (userId: string, date: string, signal?: AbortSignal) => {
  const queries = { userId, date };
  const none = { date, totalMl: 0 };
  const request = waterReminderApiClient.get('/drinkWaterReminderDataHandler/daily-totals', { queries, signal });
  const answer = await orIfNotFound(request, none);
  // Before a day's first drink, the answer may be an empty object.
  const total = { ...(Object.keys(answer).length > 0 ? answer : none), date };
  if (!isKnown(total.totalMl)) throw new ExpectedError('The day came without a total');
  if (date === bangkokDay(new Date())) totalRecord.write(userId, total);
  return total;
};

const fetchWeek = (userId: string, signal: AbortSignal) =>
  fetchList(
    () => waterReminderApiClient.get('/drinkWaterReminderDataHandler/weekly-stats', { queries: { userId }, signal }),
    ({ stats }) => stats,
  );

const TOTAL = 'water_reminder_daily_total';
const WEEK = 'water_reminder_weekly_stats';

export const totalQuery = (userId: string, today: string) => ({
  queryKey: [TOTAL, userId, today],
  queryFn: ({ signal }: { signal: AbortSignal }) => fetchTotal(userId, today, signal),
  initialData: () => {
    const total = totalRecord.read(userId);
    return total?.date === today ? total : undefined;
  },
  initialDataUpdatedAt: 0,
  placeholderData: keepPrevious<DailyTotal>,
});

/** The service always returns the week that ends today. `today` is in the key so that a new day fetches it again. */
export const weekQuery = (userId: string, today: string) => ({
  queryKey: [WEEK, userId, today],
  queryFn: ({ signal }: { signal: AbortSignal }) => fetchWeek(userId, signal),
  placeholderData: keepPrevious<Awaited<ReturnType<typeof fetchWeek>>>,
});

/** Resolves when the data on the screen has been fetched again. The cups are included, as they are sorted by use. */
const invalidateAfter = ({ cupId }: Drink, userId: string) =>
  Promise.all([
    queryClient.invalidateQueries({ queryKey: [TOTAL, userId] }),
    queryClient.invalidateQueries({ queryKey: [WEEK, userId] }),
    cupId && invalidateCups(userId),
  ]);

/** "Mug, 350 ml". */
const nameOf = ({ cupName, amountMl }: Drink) =>
  [cupName, `${amountMl} ${i18n.t('drink_water_reminder.log_modal.unit_ml')}`].filter(Boolean).join(', ');

/** `seen` is the total that the user saw for today before this drink. */
export const logWaterIntake = async (userId: string, drink: Drink, seen: number) => {
  const today = bangkokDay(new Date());
  const queryKey = [TOTAL, userId, today];
  const before = queryClient.getQueryData<DailyTotal>(queryKey);
  const findResult = async ({ amount = 0 }) => ((await fetchTotal(userId, today)).totalMl > amount ? true : undefined);
  try {
    await waterReminderApiClient.post(
      '/drinkWaterReminderDataHandler',
      { userId, ...drink },
      {
        findResult: before ? findResult : 'cannot_tell',
        about: nameOf(drink),
        shown: seen,
        before: { amount: before?.totalMl },
      },
    );
  } catch (error) {
    // The drink may have been saved all the same.
    invalidateAfter(drink, userId);
    throw error;
  }
  // Shows the new total even if fetching it again fails.
  if (before?.totalMl === seen && isHealthUser(userId)) {
    const total = { ...before, totalMl: seen + drink.amountMl };
    queryClient.setQueryData(queryKey, total);
    totalRecord.write(userId, total);
  }
  await invalidateAfter(drink, userId);
};
