import { ignoreNotFound } from '@/api/client/ignoreNotFound';
import { uploadOnce } from '@/api/client/uploadOnce';
import { queryClient } from '@/api/queryClient';
import { isKnown } from '@/base/numberFormatter';
import { fetchList } from '@/mini-app-shared/fetchList';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { userRecord } from '@/mini-app-shared/userRecord';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { type CustomCup, type NewCup, waterReminderApiClient } from './waterReminderApiClient';

const cupsRecord = userRecord<CustomCup[]>('water_reminder_custom_cups', []);

/** Most used first. Cups without an id or a size are left out, as they can't be used. */
const orderCups = (cups: CustomCup[]) =>
  cups
    .filter(({ id, amountMl }) => id && isKnown(amountMl))
    .sort((a, b) => (b.usageCount ?? 0) - (a.usageCount ?? 0) || (a.displayOrder ?? 0) - (b.displayOrder ?? 0));

/** Adds the URL of the cup's picture, which expires after a while. */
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
  // An aborted request was replaced by a newer one, which stores its own cups.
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

/** Resolves when the cups on the screen have been fetched again. */
export const invalidateCups = (userId: string) => queryClient.invalidateQueries({ queryKey: keyOf(userId) });

/** Uploads a photo. Resolves to the names of its files. */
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
  const findResult = async () =>
    (await fetchCups(userId)).find(
      ({ id, name, amountMl }) => !shown.includes(id) && name === cup.name && amountMl === cup.amountMl,
    );
  await waterReminderApiClient.post(
    '/drinkWaterReminderCustomCups',
    { userId, ...cup, ...pictures },
    { findResult, about: cup.name, shown, isComplete: (created) => created?.id },
  );
  await invalidateCups(userId);
};

export const deleteCustomCup = async (userId: string, id: string) => {
  const queries = { id, userId };
  await requireSuccess(waterReminderApiClient.delete('/drinkWaterReminderCustomCups', undefined, { queries })).catch(
    ignoreNotFound,
  );
  // The cup disappears even if fetching the others again fails.
  queryClient.setQueryData<CustomCup[]>(keyOf(userId), (cups) => cups?.filter((cup) => cup.id !== id));
  await invalidateCups(userId);
};
