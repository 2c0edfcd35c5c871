import { requireValue, type WriteRecovery } from '@/api/client/writeOnce';
import { fastRecord } from '@/platform/storage/fastRecord';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { PictureKind } from '../features/scannerFeatures';
import { fetchHistory } from '../history/storedHistory';

/** What the service holds for a person, by which a new picture is known. */
type GenerationSnapshot = NonNullable<WriteRecovery<unknown>['before']>;

const fetchCredits = async (userId: string) =>
  requireValue((await faceSkinScannerApiClient.checkCredits({ userId })).credits);

const fetchIds = async (userId: string, kind: PictureKind) =>
  (await fetchHistory(userId)).flatMap(({ type, entries }) =>
    type === kind ? entries.map(({ item }) => item.id) : [],
  );

/** How many pictures have arrived on this phone. If one more has, a new one in the history may be just that. */
const arrived = (kind: PictureKind) => fastRecord(`face_scanner_arrived_${kind}`, 0);

export const countReceivedPicture = (kind: PictureKind) => arrived(kind).write(arrived(kind).read() + 1);

/** The history has all kinds but the future skin, which only takes a credit. */
export const fetchGenerationSnapshot = async (userId: string, kind: PictureKind): Promise<GenerationSnapshot> =>
  kind === 'tobe'
    ? { amount: await fetchCredits(userId) }
    : { amount: arrived(kind).read(), ids: await fetchIds(userId, kind) };

/** Whether a picture was made since then; undefined if that can't be told. */
export const isMadeSince = async (userId: string, kind: PictureKind, { amount, ids }: GenerationSnapshot) => {
  if (kind === 'tobe') return amount === undefined ? undefined : (await fetchCredits(userId)) < amount;
  if (!ids || amount !== arrived(kind).read()) return undefined;
  return (await fetchIds(userId, kind)).some((id) => !ids.includes(id));
};
