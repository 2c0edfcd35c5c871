/*
 * Handles the requests that read faces or make pictures from them. They follow one path: check the
 * photos, spend a credit, create the result, and store it with its picture files. An analysis
 * comes before `tobeGenerator`, which needs the scan's id and the same photo; the other requests
 * stand alone.
 */
import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import type { AnalyzeScanResult } from '@/mini-apps/face-scanner/api/types';
import type { Bitmap } from '../../pictures/photos';
import { refuse, type ServiceHandlers } from '../serve';
import { requireItem, type ScannerCall, storeItem } from './items';
import { makeChild, makePicture, pictureAnswer } from './makePicture';
import { compareSkins, disclaimerIn, readSkin } from './readSkin';
import { pictureAt, storeJpeg } from './scannerFiles';
import { parsePhoto, spendCredit } from './spendCredit';

const child = async (call: ScannerCall, one: Bitmap, other: Bitmap, which: 'boy' | 'girl') => {
  // A failed child is part of a normal answer. It has no stored file, so its field is missing from
  // the item in the history.
  if (call.world.tools.faceScanner.failedChildren.includes(which))
    return { answer: { imageBase64: null, success: false }, pictures: {} };
  const made = await makeChild(one, other, which);
  const name = storeJpeg(call.world, made);
  return {
    answer: { imageBase64: made.toString('base64'), success: true },
    pictures: { [which]: name },
  };
};

/** The endpoints that analyze one face or two, and those that create pictures from the results. */
export const readingHandlers: ServiceHandlers<typeof scannerEndpoints> = {
  analyze: async ({ body: { userId, imageBase64, language = 'th' }, world, now }) => {
    // The photo is checked before the credit is spent, so a refused photo costs nothing.
    const { content, photo } = await parsePhoto(imageBase64);
    await spendCredit(world, userId, now);
    // The replacement goes only one level deep: a test that sets `attributes` has to give all of
    // them.
    const result: AnalyzeScanResult = { ...readSkin(photo, language), ...world.tools.faceScanner.reading };
    // The content is stored as it was sent, because `tobeGenerator` later compares it with the
    // photo it receives.
    const pictures = { imageUrl: storeJpeg(world, content) };
    return {
      success: true,
      scanId: storeItem(world, now, { kind: 'scan', userId, pictures, facts: result }).id,
      result,
    };
  },

  tobeGenerator: async (call) => {
    const { body, world, now } = call;
    const { photo } = await parsePhoto(body.imageBase64);
    const scan = requireItem(world, 'scan', body.scanId);
    const analysed = scan.pictures.imageUrl ?? '';
    // Compares the encoded text, so the same picture saved again with other bytes is refused. This
    // too happens before a credit is spent.
    if ((await pictureAt(world, analysed))?.toString('base64') !== body.imageBase64)
      throw refuse(400, 'This is not the photo that was analyzed');
    await spendCredit(world, body.userId, now);
    const made = await makePicture(photo, 'toBeGenerator');
    // Adds the picture to the stored scan instead of creating an item, so `getScan` and the
    // history return it as `tobeUrl`.
    scan.pictures.tobeUrl = storeJpeg(world, made);
    return {
      success: true,
      result: {
        ...pictureAnswer(call, made, scan.pictures.tobeUrl, analysed),
        improvements: body.lowlights.join(' '),
      },
      disclaimer: disclaimerIn(body.language ?? 'th'),
    };
  },

  compare: async ({ body: { userId, faceABase64, faceBBase64, language = 'th' }, world, now }) => {
    const [a, b] = [await parsePhoto(faceABase64), await parsePhoto(faceBBase64)];
    // One call for both photos, after both have been checked.
    await spendCredit(world, userId, now);
    const result = compareSkins(a.photo, b.photo, language);
    const pictures = { faceAUrl: storeJpeg(world, a.content), faceBUrl: storeJpeg(world, b.content) };
    // Repeats the winner at the top level of the stored item, next to the nested `comparison`.
    const facts = { winner: result.comparison.winner, ...result };
    const { id } = storeItem(world, now, { kind: 'comparison', userId, pictures, facts });
    return { success: true, comparisonId: id, result, disclaimer: disclaimerIn(language) };
  },

  babyGenerator: async (call) => {
    const { body, world, now } = call;
    const [a, b] = [await parsePhoto(body.faceABase64), await parsePhoto(body.faceBBase64)];
    // Spent once for both children, and before either is made, so a failed child doesn't give it
    // back.
    await spendCredit(world, body.userId, now);
    const boy = await child(call, a.photo, b.photo, 'boy');
    const girl = await child(call, a.photo, b.photo, 'girl');
    const pictures = { ...boy.pictures, ...girl.pictures };
    storeItem(world, now, { kind: 'baby', userId: body.userId, pictures, facts: {} });
    const result = { boy: boy.answer, girl: girl.answer };
    return { success: true, result, disclaimer: 'AI-generated for entertainment only.' };
  },
};
