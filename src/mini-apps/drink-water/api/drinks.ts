import { orNone } from '@/api/client/orNone';
import { keepPrevious } from '@/api/keepPrevious';
import { queryClient } from '@/api/queryClient';
import { i18n } from '@/base/texts/i18n';
import { isKnown } from '@/base/written';
import { isHealthUser } from '@/health/healthUser';
import { personRecord } from '@/health/personRecord';
import { readList } from '@/health/readList';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { bangkokDay } from '../hydration/bangkokDay';
import { refreshCups } from './cups';
import { type DailyTotal, type Drink, waterReminderApiClient } from './waterReminderApiClient';

const totalRecord = personRecord<DailyTotal | null>('water_reminder_daily_total', null);

const readTotal = async (userId: string, date: string, signal?: AbortSignal) => {
  const queries = { userId, date };
  const none = { date, totalMl: 0 };
  const asked = waterReminderApiClient.get('/drinkWaterReminderDataHandler/daily-totals', { queries, signal });
  const answer = await orNone(asked, none);
  // Of a day without a drink there may be an empty record.
  const total = { ...(Object.keys(answer).length > 0 ? answer : none), date };
  if (!isKnown(total.totalMl)) throw new ExpectedError('The day came without a total');
  if (date === bangkokDay(new Date())) totalRecord.write(userId, total);
  return total;
};

const readWeek = (userId: string, signal: AbortSignal) =>
  readList(
    () => waterReminderApiClient.get('/drinkWaterReminderDataHandler/weekly-stats', { queries: { userId }, signal }),
    ({ stats }) => stats,
  );

const TOTAL = 'water_reminder_daily_total';
const WEEK = 'water_reminder_weekly_stats';

export const totalQuery = (userId: string, today: string) => ({
  queryKey: [TOTAL, userId, today],
  queryFn: ({ signal }: { signal: AbortSignal }) => readTotal(userId, today, signal),
  initialData: () => {
    const total = totalRecord.read(userId);
    return total?.date === today ? total : undefined;
  },
  initialDataUpdatedAt: 0,
  placeholderData: keepPrevious<DailyTotal>,
});

/** The week that ends today. */
export const weekQuery = (userId: string, today: string) => ({
  queryKey: [WEEK, userId, today],
  queryFn: ({ signal }: { signal: AbortSignal }) => readWeek(userId, signal),
  placeholderData: keepPrevious<Awaited<ReturnType<typeof readWeek>>>,
});

/** Ends when what is on screen has been read again. How often each cup was used decides their order. */
const refreshAfter = ({ cupId }: Drink, userId: string) =>
  Promise.all([
    queryClient.invalidateQueries({ queryKey: [TOTAL, userId] }),
    queryClient.invalidateQueries({ queryKey: [WEEK, userId] }),
    cupId && refreshCups(userId),
  ]);

/** "Mug, 350 ml". */
const nameOf = ({ cupName, amountMl }: Drink) =>
  [cupName, `${amountMl} ${i18n.t('drink_water_reminder.log_modal.unit_ml')}`].filter(Boolean).join(', ');

/** `seen` is what the person knew to have drunk today. */
export const logWaterIntake = async (userId: string, drink: Drink, seen: number) => {
  const today = bangkokDay(new Date());
  const queryKey = [TOTAL, userId, today];
  const before = queryClient.getQueryData<DailyTotal>(queryKey);
  const findDone = async ({ amount = 0 }) => ((await readTotal(userId, today)).totalMl > amount ? true : undefined);
  try {
    await waterReminderApiClient.post(
      '/drinkWaterReminderDataHandler',
      { userId, ...drink },
      {
        findDone: before ? findDone : 'nowhere',
        about: nameOf(drink),
        shown: seen,
        before: { amount: before?.totalMl },
      },
    );
  } catch (error) {
    // It may count all the same.
    refreshAfter(drink, userId);
    throw error;
  }
  // It counts even if the day can't be read again right now.
  if (before?.totalMl === seen && isHealthUser(userId)) {
    const total = { ...before, totalMl: seen + drink.amountMl };
    queryClient.setQueryData(queryKey, total);
    totalRecord.write(userId, total);
  }
  await refreshAfter(drink, userId);
};
