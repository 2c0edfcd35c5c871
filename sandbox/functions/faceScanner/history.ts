/*
 * Reads and deletes the stored results of the scanner. `getHistory` groups a user's items into one
 * list per kind, and the other readers return a single item by its id. Answers are built with
 * `itemAnswer`, so reading an item again gives its pictures fresh addresses. The readers for
 * transforms are generated from `TRANSFORM_KINDS`.
 */
import { TRANSFORM_KINDS, type TransformKind } from '@/base/routes/faceTransforms';
import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import { readerOf } from '@/mini-apps/face-scanner/api/paths';
import { storedTransforms } from '@/mini-apps/face-scanner/api/transformSchemas';
import type { HistoryItemType } from '@/mini-apps/face-scanner/api/types';
import { nothingYet } from '../../http/Refusal';
import { refuse, type ServiceHandlers } from '../serve';
import type { StoredItem } from './faceScannerState';
import { deleteItems, itemAnswer, requireItem, type ScannerCall, storedItemsOf } from './items';

/**
 * A plain map, because the name of the id field depends on the kind: `petTwin` is read with
 * `petTwinId`.
 */
type TransformCall = ScannerCall & { body: Record<string, string> };

/** A stored transform. Only its owner may read it. */
const storedTransform = ({ world, request, body }: TransformCall, kind: TransformKind) => {
  const item = requireItem(world, kind, body[`${kind}Id`] ?? '');
  // Another user's item gets the same answer as an unknown id, so the reply doesn't tell that it
  // exists.
  if (item.userId !== body.userId) throw refuse(404, 'No such item');
  return { success: true, data: itemAnswer(world, request, item) };
};

const LISTS = [
  ['scan', 'scans'],
  ['comparison', 'comparisons'],
  ['baby', 'babies'],
  ...TRANSFORM_KINDS.map((kind) => [kind, storedTransforms[kind].list] as const),
] as const;

export const historyHandlers: ServiceHandlers<typeof scannerEndpoints> = {
  getHistory: ({ queries: { userId, limit, type }, world, request }) => {
    // Items are stored oldest first, so they are reversed before `limit` cuts the list. The limit
    // counts all kinds together: after two scans and a pet twin, a limit of 2 returns the pet twin
    // and the later scan.
    const own = storedItemsOf(world, userId)
      .filter(({ kind }) => type === 'all' || kind === type)
      .toReversed()
      .slice(0, limit);
    const listOf = (kind: HistoryItemType) =>
      own.filter((item) => item.kind === kind).map((item) => itemAnswer(world, request, item));
    // Kinds without items are left out of the answer, and a history without lists becomes a 404.
    const lists = LISTS.map(([kind, list]) => [list, listOf(kind)] as const).filter(([, items]) => items.length > 0);
    if (lists.length === 0) throw nothingYet(404);
    return { success: true, data: Object.fromEntries(lists) };
  },

  getScan: ({ queries, world, request }) => ({
    success: true,
    data: itemAnswer(world, request, requireItem(world, 'scan', queries.scanId)),
  }),
  getComparison: ({ queries, world, request }) => ({
    success: true,
    data: itemAnswer(world, request, requireItem(world, 'comparison', queries.comparisonId)),
  }),
  getBaby: ({ queries, world, request }) => ({
    success: true,
    data: itemAnswer(world, request, requireItem(world, 'baby', queries.babyId)),
  }),
  ...Object.fromEntries(
    TRANSFORM_KINDS.map((kind) => [readerOf(kind), (call: TransformCall) => storedTransform(call, kind)]),
  ),

  deleteItem: ({ body: { userId, itemId, itemType }, world }) => {
    // The id alone isn't enough: with a wrong user or type nothing is deleted, and `success` is
    // `false`.
    const matches = (item: StoredItem) => item.userId === userId && item.id === itemId && item.kind === itemType;
    return { success: deleteItems(world, matches) > 0 };
  },
  deleteAllHistory: ({ body: { userId }, world }) => {
    deleteItems(world, (item) => item.userId === userId);
    return { success: true };
  },
};
