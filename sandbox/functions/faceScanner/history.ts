import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import type { HistoryItemType, TransformKind } from '@/mini-apps/face-scanner/api/types';
import type { Answers } from '../serve';
import type { StoredItem } from './faceScannerState';
import { refuse } from './generate';
import { type Asked, forget, itemBy, itemsOf, shown } from './items';

/** A stored transform, for whoever made it. */
const storedTransform = ({ world, request }: Asked, kind: TransformKind, id: string, userId: string) => {
  const item = itemBy(world, kind, id);
  if (item.userId !== userId) throw refuse(404, 'No such item');
  return { success: true, data: shown(world, request, item) };
};

const LISTS: Record<HistoryItemType, string> = {
  scan: 'scans',
  comparison: 'comparisons',
  baby: 'babies',
  futureSelf: 'futureSelf',
  genderSwap: 'genderSwap',
  petTwin: 'petTwin',
  kpopTransform: 'kpopTransform',
  passportPhoto: 'passportPhotos',
  animeTransform: 'animeTransform',
  thaiEraTransform: 'thaiEraTransform',
  bridalTransform: 'bridalTransform',
  hairstyle: 'hairstyles',
};

export const historyAnswers: Answers<typeof scannerEndpoints> = {
  getHistory: ({ queries: { userId, limit, type }, world, request }) => {
    const own = itemsOf(world, userId)
      .filter(({ kind }) => type === 'all' || kind === type)
      .toReversed()
      .slice(0, limit);
    const listOf = (kind: HistoryItemType) =>
      own.filter((item) => item.kind === kind).map((item) => shown(world, request, item));
    const lists = Object.entries(LISTS).map(([kind, list]) => [list, listOf(kind as HistoryItemType)]);
    const count = (kind: HistoryItemType) => own.filter((item) => item.kind === kind).length;
    const counts = { scans: count('scan'), comparisons: count('comparison'), babies: count('baby'), total: own.length };
    return { success: true, data: { ...Object.fromEntries(lists), counts } };
  },

  getScan: ({ queries, world, request }) => ({
    success: true,
    data: shown(world, request, itemBy(world, 'scan', queries.scanId)),
  }),
  getComparison: ({ queries, world, request }) => ({
    success: true,
    data: shown(world, request, itemBy(world, 'comparison', queries.comparisonId)),
  }),
  getBaby: ({ queries, world, request }) => ({
    success: true,
    data: shown(world, request, itemBy(world, 'baby', queries.babyId)),
  }),
  getFutureSelf: (asked) => storedTransform(asked, 'futureSelf', asked.body.futureSelfId, asked.body.userId),
  getGenderSwap: (asked) => storedTransform(asked, 'genderSwap', asked.body.genderSwapId, asked.body.userId),
  getPetTwin: (asked) => storedTransform(asked, 'petTwin', asked.body.petTwinId, asked.body.userId),
  getKpopTransform: (asked) => storedTransform(asked, 'kpopTransform', asked.body.kpopTransformId, asked.body.userId),
  getPassportPhoto: (asked) => storedTransform(asked, 'passportPhoto', asked.body.passportPhotoId, asked.body.userId),
  getAnimeTransform: (asked) =>
    storedTransform(asked, 'animeTransform', asked.body.animeTransformId, asked.body.userId),
  getThaiEraTransform: (asked) =>
    storedTransform(asked, 'thaiEraTransform', asked.body.thaiEraTransformId, asked.body.userId),
  getBridalTransform: (asked) =>
    storedTransform(asked, 'bridalTransform', asked.body.bridalTransformId, asked.body.userId),
  getHairstyleItem: (asked) => storedTransform(asked, 'hairstyle', asked.body.hairstyleId, asked.body.userId),

  deleteItem: ({ body: { userId, itemId, itemType }, world }) => {
    const isMeant = (item: StoredItem) => item.userId === userId && item.id === itemId && item.kind === itemType;
    const deleted = forget(world, isMeant) > 0;
    return { success: deleted, deleted };
  },
  deleteAllHistory: ({ body: { userId }, world }) => {
    forget(world, (item) => item.userId === userId);
    return { success: true };
  },
};
