import { unlessDeleted } from '@/api/client/unlessDeleted';
import { uploadOnce } from '@/api/client/uploadOnce';
import { queryClient } from '@/api/queryClient';
import { isKnown } from '@/base/written';
import { accepted } from '@/health/accepted';
import { personRecord } from '@/health/personRecord';
import { readList } from '@/health/readList';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { type CustomCup, type NewCup, waterReminderApiClient } from './waterReminderApiClient';

const cupsRecord = personRecord<CustomCup[]>('water_reminder_custom_cups', []);

/** The most used first. A cup that can't be told from others, or whose size isn't known, is none to drink from. */
const orderCups = (cups: CustomCup[]) =>
  cups
    .filter(({ id, amountMl }) => id && isKnown(amountMl))
    .sort((a, b) => (b.usageCount ?? 0) - (a.usageCount ?? 0) || (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

/** With an address at which its picture can be read for a while. */
const signed = async (cup: CustomCup, signal: AbortSignal): Promise<CustomCup> => {
  if (!cup.thumbnailName) return cup;
  const queries = { imageName: cup.thumbnailName };
  try {
    const answer = await waterReminderApiClient.get('/drinkWaterReminderGetSignedUrl', { queries, signal });
    return answer?.imageUrl ? { ...cup, imageUrl: answer.imageUrl } : cup;
  } catch (error) {
    reportError(error);
    return cup;
  }
};

const listCups = (userId: string, signal?: AbortSignal) =>
  readList(
    () => waterReminderApiClient.get('/drinkWaterReminderCustomCups', { queries: { userId }, signal }),
    ({ cups }) => cups,
  );

const readCups = async (userId: string, signal: AbortSignal) => {
  const listed = await listCups(userId, signal);
  const cups = await Promise.all(orderCups(listed).map((cup) => signed(cup, signal)));
  // A newer reading has begun.
  if (!signal.aborted) cupsRecord.write(userId, cups);
  return cups;
};

const keyOf = (userId: string) => ['water_reminder_custom_cups', userId];

export const cupsQuery = (userId: string) => ({
  queryKey: keyOf(userId),
  queryFn: ({ signal }: { signal: AbortSignal }) => readCups(userId, signal),
  initialData: () => cupsRecord.read(userId),
  initialDataUpdatedAt: 0,
});

/** Ends when the cups on screen have been read again. */
export const refreshCups = (userId: string) => queryClient.invalidateQueries({ queryKey: keyOf(userId) });

/** The names under which the service keeps a photo. */
const storePhoto = uploadOnce(async (userId, uri) => {
  const filename = `cup_${userId}_${Date.now()}.jpg`;
  const file = { uri, name: filename, mimeType: 'image/jpeg' };
  const answer = await accepted(waterReminderApiClient.post('/drinkWaterReminderImageUpload', { file, filename }));
  const { imageName, thumbnailName } = answer ?? {};
  if (!imageName || !thumbnailName) throw new ExpectedError('The photo was not taken in');
  return { imageName, thumbnailName };
});

export const createCustomCup = async (userId: string, cup: NewCup, photo: string | undefined) => {
  const pictures = photo && (await storePhoto(userId, photo));
  const shown = queryClient.getQueryData<CustomCup[]>(keyOf(userId))?.map(({ id }) => id) ?? [];
  const findDone = async () =>
    (await listCups(userId)).find(
      ({ id, name, amountMl }) => !shown.includes(id) && name === cup.name && amountMl === cup.amountMl,
    );
  await waterReminderApiClient.post(
    '/drinkWaterReminderCustomCups',
    { userId, ...cup, ...pictures },
    { findDone, about: cup.name, shown, isWhole: (created) => created?.id },
  );
  await refreshCups(userId);
};

export const deleteCustomCup = async (userId: string, id: string) => {
  const queries = { id, userId };
  await accepted(waterReminderApiClient.delete('/drinkWaterReminderCustomCups', undefined, { queries })).catch(
    unlessDeleted,
  );
  // It is gone even if the others can't be read again right now.
  queryClient.setQueryData<CustomCup[]>(keyOf(userId), (cups) => cups?.filter((cup) => cup.id !== id));
  await refreshCups(userId);
};
