import { requireValue, type WriteRecovery } from '@/api/client/writeOnce';
import { fastRecord } from '@/platform/storage/fastRecord';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { PictureKind } from '../features/scannerFeatures';
import { fetchHistory } from '../history/storedHistory';

/** The user's credits or results before a generation. If they have changed afterwards, it went through. */
type GenerationSnapshot = NonNullable<WriteRecovery<unknown>['before']>;

const fetchCredits = async (userId: string) =>
  requireValue((await faceSkinScannerApiClient.checkCredits({ userId })).credits);

const fetchIds = async (userId: string, kind: PictureKind) =>
  (await fetchHistory(userId)).flatMap(({ type, entries }) =>
    type === kind ? entries.map(({ item }) => item.id) : [],
  );

/** The number of results that this phone has received. If it has changed, a new result in the history may be one of them. */
const arrived = (kind: PictureKind) => fastRecord(`face_scanner_arrived_${kind}`, 0);

export const countReceivedPicture = (kind: PictureKind) => arrived(kind).write(arrived(kind).read() + 1);

/** The future skin ("tobe") isn't stored in the history, but it takes a credit, so the credits are compared instead. */
export const fetchGenerationSnapshot = async (userId: string, kind: PictureKind): Promise<GenerationSnapshot> =>
  kind === 'tobe'
    ? { amount: await fetchCredits(userId) }
    : { amount: arrived(kind).read(), ids: await fetchIds(userId, kind) };

/** Whether a result was generated since the snapshot. `undefined` if nobody can tell. */
export const isMadeSince = async (userId: string, kind: PictureKind, { amount, ids }: GenerationSnapshot) => {
  if (kind === 'tobe') return amount === undefined ? undefined : (await fetchCredits(userId)) < amount;
  if (!ids || amount !== arrived(kind).read()) return undefined;
  return (await fetchIds(userId, kind)).some((id) => !ids.includes(id));
};
