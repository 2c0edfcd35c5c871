import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import type { AnalyzeScanResult } from '@/mini-apps/face-scanner/api/types';
import type { Photo } from '../../pictures/photos';
import { type Answers, refuse } from '../serve';
import { generate, photoIn } from './generate';
import { type Asked, itemBy, keep } from './items';
import { handOut, makeChild, makePicture } from './makePicture';
import { compareSkins, disclaimerIn, readSkin } from './readSkin';
import { pictureAt, storeJpeg } from './scannerFiles';

const child = async (asked: Asked, one: Photo, other: Photo, which: 'boy' | 'girl') => {
  if (asked.world.tools.faceScanner.failedChildren.includes(which))
    return { answer: { imageBase64: null, success: false }, pictures: {} };
  const made = await makeChild(one, other, which);
  const name = storeJpeg(asked.world, made);
  return {
    answer: { imageBase64: made.toString('base64'), success: true },
    pictures: { [which]: name },
  };
};

/** What is read in one face or two, and the pictures that follow from it. */
export const readingAnswers: Answers<typeof scannerEndpoints> = {
  analyze: async ({ body: { userId, imageBase64, language = 'th' }, world, now }) => {
    const { content, photo } = await photoIn(imageBase64);
    await generate(world, userId, now);
    const result: AnalyzeScanResult = { ...readSkin(photo, language), ...world.tools.faceScanner.reading };
    const pictures = { imageUrl: storeJpeg(world, content) };
    return { success: true, scanId: keep(world, now, { kind: 'scan', userId, pictures, facts: result }).id, result };
  },

  tobeGenerator: async (asked) => {
    const { body, world, now } = asked;
    const { photo } = await photoIn(body.imageBase64);
    const scan = itemBy(world, 'scan', body.scanId);
    const analysed = scan.pictures.imageUrl ?? '';
    if ((await pictureAt(world, analysed))?.toString('base64') !== body.imageBase64)
      throw refuse(400, 'This is not the photo that was analyzed');
    await generate(world, body.userId, now);
    const made = await makePicture(photo, 'toBeGenerator');
    scan.pictures.tobeUrl = storeJpeg(world, made);
    return {
      success: true,
      result: { ...handOut(asked, made, scan.pictures.tobeUrl, analysed), improvements: body.lowlights.join(' ') },
      disclaimer: disclaimerIn(body.language ?? 'th'),
    };
  },

  compare: async ({ body: { userId, faceABase64, faceBBase64, language = 'th' }, world, now }) => {
    const [a, b] = [await photoIn(faceABase64), await photoIn(faceBBase64)];
    await generate(world, userId, now);
    const result = compareSkins(a.photo, b.photo, language);
    const pictures = { faceAUrl: storeJpeg(world, a.content), faceBUrl: storeJpeg(world, b.content) };
    const facts = { winner: result.comparison.winner, ...result };
    const { id } = keep(world, now, { kind: 'comparison', userId, pictures, facts });
    return { success: true, comparisonId: id, result, disclaimer: disclaimerIn(language) };
  },

  babyGenerator: async (asked) => {
    const { body, world, now } = asked;
    const [a, b] = [await photoIn(body.faceABase64), await photoIn(body.faceBBase64)];
    await generate(world, body.userId, now);
    const boy = await child(asked, a.photo, b.photo, 'boy');
    const girl = await child(asked, a.photo, b.photo, 'girl');
    const pictures = { ...boy.pictures, ...girl.pictures };
    keep(world, now, { kind: 'baby', userId: body.userId, pictures, facts: {} });
    const result = { boy: boy.answer, girl: girl.answer };
    return { success: true, result, disclaimer: 'AI-generated for entertainment only.' };
  },
};
