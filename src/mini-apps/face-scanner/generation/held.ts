import { type Lookup, needed } from '@/api/client/writeOnce';
import { fastRecord } from '@/platform/storage/fastRecord';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { PictureKind } from '../features/scannerFeatures';
import { readHistory } from '../history/storedHistory';

/** What the service holds for a person, by which a new picture is known. */
type Held = NonNullable<Lookup<unknown>['before']>;

const readCredits = async (userId: string) => needed((await faceSkinScannerApiClient.checkCredits({ userId })).credits);

const readIds = async (userId: string, kind: PictureKind) =>
  (await readHistory(userId)).flatMap(({ type, entries }) => (type === kind ? entries.map(({ item }) => item.id) : []));

/** How many pictures have arrived on this phone. If one more has, a new one in the history may be just that. */
const arrived = (kind: PictureKind) => fastRecord(`face_scanner_arrived_${kind}`, 0);

export const countArrived = (kind: PictureKind) => arrived(kind).write(arrived(kind).read() + 1);

/** The history has all kinds but the future skin, which only takes a credit. */
export const readHeld = async (userId: string, kind: PictureKind): Promise<Held> =>
  kind === 'tobe'
    ? { amount: await readCredits(userId) }
    : { amount: arrived(kind).read(), ids: await readIds(userId, kind) };

/** Whether a picture was made since then; undefined if that can't be told. */
export const isMade = async (userId: string, kind: PictureKind, { amount, ids }: Held) => {
  if (kind === 'tobe') return amount === undefined ? undefined : (await readCredits(userId)) < amount;
  if (!ids || amount !== arrived(kind).read()) return undefined;
  return (await readIds(userId, kind)).some((id) => !ids.includes(id));
};
