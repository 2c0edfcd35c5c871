import { ignoreNotFound } from '@/api/client/ignoreNotFound';
import { uploadOnce } from '@/api/client/uploadOnce';
import { queryClient } from '@/api/queryClient';
import { isKnown } from '@/base/numberFormatter';
import { fetchList } from '@/health/fetchList';
import { requireSuccess } from '@/health/requireSuccess';
import { userRecord } from '@/health/userRecord';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { type CustomCup, type NewCup, waterReminderApiClient } from './waterReminderApiClient';

const cupsRecord = userRecord<CustomCup[]>('water_reminder_custom_cups', []);

/** The most used first. A cup that can't be told from others, or whose size isn't known, is none to drink from. */
const orderCups = (cups: CustomCup[]) =>
  cups
    .filter(({ id, amountMl }) => id && isKnown(amountMl))
    .sort((a, b) => (b.usageCount ?? 0) - (a.usageCount ?? 0) || (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

/** With an address at which its picture can be read for a while. */
const addPictureUrl = async (cup: CustomCup, signal: AbortSignal): Promise<CustomCup> => {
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

const fetchCups = (userId: string, signal?: AbortSignal) =>
  fetchList(
    () => waterReminderApiClient.get('/drinkWaterReminderCustomCups', { queries: { userId }, signal }),
    ({ cups }) => cups,
  );

const fetchCupsWithPictures = async (userId: string, signal: AbortSignal) => {
  const listed = await fetchCups(userId, signal);
  const cups = await Promise.all(orderCups(listed).map((cup) => addPictureUrl(cup, signal)));
  // A newer reading has begun.
  if (!signal.aborted) cupsRecord.write(userId, cups);
  return cups;
};

const keyOf = (userId: string) => ['water_reminder_custom_cups', userId];

export const cupsQuery = (userId: string) => ({
  queryKey: keyOf(userId),
  queryFn: ({ signal }: { signal: AbortSignal }) => fetchCupsWithPictures(userId, signal),
  initialData: () => cupsRecord.read(userId),
  initialDataUpdatedAt: 0,
});

/** Ends when the cups on screen have been read again. */
export const invalidateCups = (userId: string) => queryClient.invalidateQueries({ queryKey: keyOf(userId) });

/** The names under which the service keeps a photo. */
const uploadCupImage = uploadOnce(async (userId, uri) => {
  const filename = `cup_${userId}_${Date.now()}.jpg`;
  const file = { uri, name: filename, mimeType: 'image/jpeg' };
  const answer = await requireSuccess(
    waterReminderApiClient.post('/drinkWaterReminderImageUpload', { file, filename }),
  );
  const { imageName, thumbnailName } = answer ?? {};
  if (!imageName || !thumbnailName) throw new ExpectedError('The photo was not taken in');
  return { imageName, thumbnailName };
});

export const createCustomCup = async (userId: string, cup: NewCup, photo: string | undefined) => {
  const pictures = photo && (await uploadCupImage(userId, photo));
  const shown = queryClient.getQueryData<CustomCup[]>(keyOf(userId))?.map(({ id }) => id) ?? [];
  const findDone = async () =>
    (await fetchCups(userId)).find(
      ({ id, name, amountMl }) => !shown.includes(id) && name === cup.name && amountMl === cup.amountMl,
    );
  await waterReminderApiClient.post(
    '/drinkWaterReminderCustomCups',
    { userId, ...cup, ...pictures },
    { findDone, about: cup.name, shown, isWhole: (created) => created?.id },
  );
  await invalidateCups(userId);
};

export const deleteCustomCup = async (userId: string, id: string) => {
  const queries = { id, userId };
  await requireSuccess(waterReminderApiClient.delete('/drinkWaterReminderCustomCups', undefined, { queries })).catch(
    ignoreNotFound,
  );
  // It is gone even if the others can't be read again right now.
  queryClient.setQueryData<CustomCup[]>(keyOf(userId), (cups) => cups?.filter((cup) => cup.id !== id));
  await invalidateCups(userId);
};
