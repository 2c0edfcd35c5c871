/*
 * Creates links to stored scans and comparisons, and answers them as data for the app or as a web
 * page. A link holds only the id of its item, so the item is looked up again at each visit.
 * `getShared` and the page both go through `sharedItem` and the same two builders, so they follow
 * the same rules and show the same results.
 */
import { randomUUID } from 'node:crypto';
import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import {
  GetSharedAnalysisResponseSchema,
  GetSharedComparisonResponseSchema,
} from '@/mini-apps/face-scanner/api/historySchemas';
import type { FaceResult } from '@/mini-apps/face-scanner/api/types';
import { languageScript, languageStyle, localizedHtml } from '../../http/localizedHtml';
import { page } from '../../http/page';
import { route } from '../../http/router';
import { text } from '../../world/LocalText';
import type { World } from '../../world/world';
import { refuse, type ServiceHandlers } from '../serve';
import type { StoredItem } from './faceScannerState';
import { itemAnswer, requireItem } from './items';

const SHARED_DAYS = 30;
const DAY = 86_400_000;

const sharedItem = (world: World, id: string, now: Date) => {
  const shared = world.tools.faceScanner.shared.find((one) => one.id === id);
  if (!shared) throw refuse(404, 'No such link');
  // A link still works at exactly 30 days and expires a millisecond later. The 410 with `expired`
  // lets a caller tell an old link from an unknown one, which gets a 404.
  if (now.getTime() - Date.parse(shared.sharedAt) > SHARED_DAYS * DAY)
    throw refuse(410, 'The link has expired', { expired: true });
  return {
    type: shared.type,
    item: requireItem(world, shared.type === 'analysis' ? 'scan' : 'comparison', shared.itemId),
  };
};

const answered = { success: true, action: 'getShared' as const };

/**
 * `itemAnswer` returns loosely typed fields. Parsing gives them the types of the response, and
 * throws if a stored item doesn't fit it.
 */
const analysisIn = (world: World, request: Request, item: StoredItem) => {
  const stored = itemAnswer(world, request, item);
  return GetSharedAnalysisResponseSchema.parse({ ...answered, data: stored, imageUrl: stored.imageUrl });
};

const comparisonIn = (world: World, request: Request, item: StoredItem) => {
  const stored = itemAnswer(world, request, item);
  // The stored fields `faceAUrl` and `faceBUrl` are renamed here, since `faceA` and `faceB` in
  // `data` are the readings.
  const images = { faceA: stored.faceAUrl, faceB: stored.faceBUrl };
  return GetSharedComparisonResponseSchema.parse({ ...answered, data: stored, images });
};

export const sharingHandlers: ServiceHandlers<typeof scannerEndpoints> = {
  share: ({ body: { type, id }, world, request, now }) => {
    // Called only for its 404, so that no link is made to an item that doesn't exist.
    requireItem(world, type === 'analysis' ? 'scan' : 'comparison', id);
    // Sharing the same item again makes another link, with its own id and its own 30 days.
    const shared = { id: randomUUID(), type, itemId: id, sharedAt: now.toISOString() };
    world.tools.faceScanner.shared.push(shared);
    // The origin comes from the request, so the link leads back to the host that the caller used.
    return { success: true, shareUrl: `${new URL(request.url).origin}/shared-skin/${shared.id}` };
  },

  getShared: ({ queries: { type, id }, world, request, now }) => {
    const { item, type: kind } = sharedItem(world, id, now);
    // The id of a comparison link doesn't work with the type `analysis`, although the link exists.
    if (kind !== type) throw refuse(404, 'No such link');
    return type === 'analysis' ? analysisIn(world, request, item) : comparisonIn(world, request, item);
  },
};

const STYLE = `${languageStyle}
  body { padding: 24px 20px 48px; max-width: 560px; margin: auto; text-align: center }
  h1 { font-size: 22px; margin-bottom: 16px }
  .faces { display: flex; gap: 12px; justify-content: center; margin-bottom: 16px }
  figure { flex: 1; max-width: 260px }
  img { width: 100%; border-radius: 16px }
  strong { font-size: 28px; color: #338bff }
  p { margin-top: 12px }`;

/**
 * The defaults let the page be built for a result without a picture or without a reading of the
 * face.
 */
const face = (address = '', { overallScore, skinAge }: FaceResult = {}) =>
  `<figure><img src="${address}" alt=""><strong>${overallScore}</strong> / 100<br>${localizedHtml(text('Skin age', 'อายุผิว', 'Usia kulit'))} ${skinAge?.display}</figure>`;

const resultPage = (language: string, faces: string[], summary = '') =>
  page({
    title: 'Tavoro',
    language,
    style: STYLE,
    body: `${languageScript(language)}<h1>${localizedHtml(text('Skin results from Tavoro', 'ผลวิเคราะห์ผิวจาก Tavoro', 'Hasil kulit dari Tavoro'))}</h1>
<div class="faces">${faces.join('')}</div><p>${summary}</p>`,
  });

/** The page behind a shared link. */
export const sharedPageRoutes = [
  route('GET', '/shared-skin/:id', ({ world, request, params }) => {
    // The time comes from the world's clock, so a test that moves the clock can let a link expire.
    const { type, item } = sharedItem(world, params.id, world.clock.now());
    if (type === 'analysis') {
      // The picture addresses are made anew for each visit. They last `addressMinutes`, far less
      // than the link, so a page left open can outlive its pictures.
      const { data, imageUrl } = analysisIn(world, request, item);
      return resultPage(world.country, [face(imageUrl, data)], data.summary);
    }
    const { data, images } = comparisonIn(world, request, item);
    const faces = [face(images.faceA, data.faceA), face(images.faceB, data.faceB)];
    // The world's country, such as `th`, is passed as the language of the page.
    return resultPage(world.country, faces, data.comparison?.summary);
  }),
];
