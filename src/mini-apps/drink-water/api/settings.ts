import { ApiRequestError } from '@/api/client/ApiRequestError';
import { queryClient } from '@/api/queryClient';
import { isHealthUser } from '@/health/healthUser';
import { personRecord } from '@/health/personRecord';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { type Body, type Reminders, type UserSettings, waterReminderApiClient } from './waterReminderApiClient';

const settingsRecord = personRecord<UserSettings | null>('water_reminder_settings', null);

type Answer = { success: boolean; settings?: UserSettings; error?: string } | null;

/** What the service has on record by now, kept for the next visit. What an answer leaves out stays as it was. */
const keepSettings = (userId: string, answer: Answer): UserSettings => {
  if (answer?.success !== true || !answer.settings) throw new ExpectedError(answer?.error || 'Unknown error');
  const settings = { ...settingsRecord.read(userId), ...answer.settings };
  settingsRecord.write(userId, settings);
  return settings;
};

/** Nothing for somebody who has never saved any: they are refused, or answered without settings. */
const readSettings = async (userId: string, signal: AbortSignal) => {
  const queries = { userId };
  try {
    const answer = await waterReminderApiClient.get('/drinkWaterReminderCalculateIntake/settings', { queries, signal });
    return answer?.settings ? keepSettings(userId, answer) : settingsRecord.read(userId);
  } catch (error) {
    if (error instanceof ApiRequestError && error.status === 404) {
      reportError(error);
      return null;
    }
    throw error;
  }
};

const keyOf = (userId: string) => ['water_reminder_settings', userId];

export const settingsQuery = (userId: string) => ({
  queryKey: keyOf(userId),
  queryFn: ({ signal }: { signal: AbortSignal }) => readSettings(userId, signal),
  initialData: () => settingsRecord.read(userId) ?? undefined,
  initialDataUpdatedAt: 0,
});

/** The new goal shows at once, whatever an older reading may still say. */
const showSettings = async (userId: string, answer: Answer) => {
  const settings = keepSettings(userId, answer);
  await queryClient.cancelQueries({ queryKey: keyOf(userId) });
  if (isHealthUser(userId)) queryClient.setQueryData(keyOf(userId), settings);
};

/** The service works out the goal. */
export const calculateAndSaveIntake = async (userId: string, body: Body) => {
  const answer = await waterReminderApiClient.post('/drinkWaterReminderCalculateIntake/calculate', { userId, ...body });
  // The new goal may stand beside them only.
  const { recommendedDailyMl, settings } = answer ?? {};
  await showSettings(userId, answer && { ...answer, settings: settings && { recommendedDailyMl, ...settings } });
};

export const saveNotificationSettings = async (userId: string, reminders: Reminders) => {
  const given = { userId, ...reminders };
  const answer = await waterReminderApiClient.post('/drinkWaterReminderCalculateIntake/settings', given);
  // It may say no more than that it is done.
  const settings = { userId, notificationEnabled: reminders.notificationEnabled };
  await showSettings(userId, { settings, ...answer, success: answer?.success ?? true });
};
