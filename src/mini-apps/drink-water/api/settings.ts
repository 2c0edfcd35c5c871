import { orIfNotFound } from '@/api/client/orIfNotFound';
import { queryClient } from '@/api/queryClient';
import { isHealthUser } from '@/mini-app-shared/healthUser';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { userRecord } from '@/mini-app-shared/userRecord';
import { type BodyProfile, type Reminders, type UserSettings, waterReminderApiClient } from './waterReminderApiClient';

const settingsRecord = userRecord<UserSettings | null>('water_reminder_settings', null);

/** Stores settings on the phone for the next visit. Fields that the service left out keep their value. */
const saveSettings = (userId: string, changes?: UserSettings): UserSettings => {
  const settings = { ...settingsRecord.read(userId), ...changes };
  settingsRecord.write(userId, settings);
  return settings;
};

/** Resolves to `null` if the user has never saved any settings. */
const fetchSettings = async (userId: string, signal: AbortSignal) => {
  const queries = { userId };
  const ask = () => waterReminderApiClient.get('/drinkWaterReminderCalculateIntake/settings', { queries, signal });
  const read = () => orIfNotFound<Awaited<ReturnType<typeof ask>> | null>(ask(), null);
  const first = await read();
  // An answer may lack the settings by mistake. The default goal would then be shown instead of the user's own.
  const answer = first && !first.settings ? await read() : first;
  return answer && saveSettings(userId, answer.settings);
};

const keyOf = (userId: string) => ['water_reminder_settings', userId];

export const settingsQuery = (userId: string) => ({
  queryKey: keyOf(userId),
  queryFn: ({ signal }: { signal: AbortSignal }) => fetchSettings(userId, signal),
  initialData: () => settingsRecord.read(userId) ?? undefined,
  initialDataUpdatedAt: 0,
});

/** Shows saved settings at once. An older request that is still running must not overwrite them. */
const showSettings = async (userId: string, saved: UserSettings) => {
  const settings = saveSettings(userId, saved);
  await queryClient.cancelQueries({ queryKey: keyOf(userId) });
  if (isHealthUser(userId)) queryClient.setQueryData(keyOf(userId), settings);
};

/** Saves the body profile, from which the service calculates the daily goal. */
export const calculateAndSaveIntake = async (userId: string, profile: BodyProfile) => {
  const body = { userId, ...profile };
  const answer = await requireSuccess(
    waterReminderApiClient.post('/drinkWaterReminderCalculateIntake/calculate', body),
  );
  const { recommendedDailyMl, settings } = answer ?? {};
  await showSettings(userId, { ...profile, ...(recommendedDailyMl && { recommendedDailyMl }), ...settings });
};

export const saveNotificationSettings = async (userId: string, reminders: Reminders) => {
  const body = { userId, ...reminders };
  const answer = await requireSuccess(waterReminderApiClient.post('/drinkWaterReminderCalculateIntake/settings', body));
  const { notificationEnabled } = reminders;
  await showSettings(userId, { notificationEnabled, ...answer?.settings });
};
