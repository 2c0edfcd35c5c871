/*
 * Keeps the scanner's results in `world.tools.faceScanner.items` and turns them into answers.
 * Items hold the names of their picture files, not addresses; `itemAnswer` creates the addresses
 * when an item is read. Deleting an item also removes what depends on it.
 */
import { randomUUID } from 'node:crypto';
import type { HistoryItemType } from '@/mini-apps/face-scanner/api/types';
import type { World } from '../../world/world';
import { refuse } from '../serve';
import type { StoredItem } from './faceScannerState';
import { addressOfPicture } from './scannerFiles';

export type ScannerCall = { world: World; request: Request; now: Date };

type NewItem = Omit<StoredItem, 'id' | 'createdAt'>;

export const storeItem = (world: World, now: Date, item: NewItem) => {
  const stored = { id: randomUUID(), createdAt: now.toISOString(), ...item };
  world.tools.faceScanner.items.push(stored);
  // This is the stored object itself, as in `requireItem`, so changing it changes the store.
  return stored;
};

export const storedItemsOf = ({ tools }: World, userId: string) =>
  tools.faceScanner.items.filter((item) => item.userId === userId);

/**
 * The kind has to match too: the id of a comparison isn't found as a scan.
 */
export const requireItem = ({ tools }: World, kind: HistoryItemType, id: string) => {
  const item = tools.faceScanner.items.find((one) => one.id === id && one.kind === kind);
  if (!item) throw refuse(404, 'No such item');
  return item;
};

/** The item as the service returns it: with new picture URLs, and with its time in the database's format. */
export const itemAnswer = (world: World, request: Request, { id, kind, createdAt, facts, pictures }: StoredItem) => {
  const addresses = Object.entries(pictures).map(([field, name]) => {
    const address = addressOfPicture(world, request, name);
    return [field, kind === 'baby' ? { signedUrl: address } : address];
  });
  // Milliseconds remain as a fraction: half a second past the minute gives `_seconds` ending in
  // .5.
  return { id, createdAt: { _seconds: Date.parse(createdAt) / 1000 }, ...facts, ...Object.fromEntries(addresses) };
};

export const deleteItems = (world: World, matches: (item: StoredItem) => boolean) => {
  const { faceScanner } = world.tools;
  const deleted = faceScanner.items.filter(matches);
  // The files go with their items, so picture addresses handed out earlier lead nowhere.
  for (const name of deleted.flatMap(({ pictures }) => Object.values(pictures))) world.storedFiles.delete(name);
  faceScanner.items = faceScanner.items.filter((item) => !deleted.includes(item));
  // Links to a deleted item are dropped as well.
  faceScanner.shared = faceScanner.shared.filter(({ itemId }) => !deleted.some(({ id }) => id === itemId));
  return deleted.length;
};
