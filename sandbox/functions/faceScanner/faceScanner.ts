/*
 * Joins the scanner's handlers into one service and adds the endpoints for credits, footers and
 * support messages. The handlers for readings, history and sharing work together through
 * `world.tools.faceScanner`, where items, links and settings are kept. Stored pictures and shared
 * pages are plain GET routes beside the service.
 */
import { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import { scannerPaths } from '@/mini-apps/face-scanner/api/paths';
import { scannerPictureRoutes } from '../../pictures/faces/scannerPictures';
import { readPhoto } from '../../pictures/photos';
import { refuse, serve } from '../serve';
import { historyHandlers } from './history';
import { stampFooter } from './makePicture';
import { readingHandlers } from './readings';
import { pictureAt, scannerFileRoutes } from './scannerFiles';
import { sharedPageRoutes, sharingHandlers } from './sharing';
import { creditsOf, monthOf } from './spendCredit';
import { transformHandlers } from './transforms';

export const scannerSideRoutes = [...scannerFileRoutes, ...sharedPageRoutes, ...scannerPictureRoutes];

/** The face scanner's service. All endpoints have the same URL, and differ by `action`. */
export const faceScanner = serve('/functions', scannerPaths, scannerEndpoints, {
  ...readingHandlers,
  ...transformHandlers,
  ...historyHandlers,
  ...sharingHandlers,

  checkCredits: ({ queries: { userId }, world, now }) => {
    const { isTestUser, credits, canGenerate } = creditsOf(world, userId, now);
    const { maxCredits } = world.tools.faceScanner;
    return { success: true, isTestUser, credits, maxCredits, currentMonth: monthOf(now), canGenerate };
  },

  addFooter: async ({ body: { imageUrl, imageBase64, featureType }, world }) => {
    // A picture in the request wins over an address. `pictureAt` looks only at the file name, so
    // an address whose time is over still works here.
    const content = imageBase64 ? Buffer.from(imageBase64, 'base64') : await pictureAt(world, imageUrl ?? '');
    const photo = content && (await readPhoto(content));
    // Covers both a file that isn't stored and content from which `readPhoto` gets no photo.
    if (!photo) throw refuse(400, 'There is no picture to stamp');
    const stamped = await stampFooter(photo, featureType);
    return { success: true, imageBase64: stamped.toString('base64') };
  },

  sendSupportMessage: ({ body, world }) => {
    world.tools.faceScanner.supportMessages.push(body);
    return { success: true };
  },
});
