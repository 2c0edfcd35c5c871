import type { TransformKind } from '@/base/routes/faceTransforms';
import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import { storedTransforms } from '@/mini-apps/face-scanner/api/transformSchemas';
import { refuse, type ServiceAnswers } from '../serve';
import type { StoredItem } from './faceScannerState';
import { type ScannerCall, storeItem } from './items';
import { makePicture, pictureAnswer } from './makePicture';
import { passportPhotoSpecs } from './passportPhotoSpecs';
import { storeJpeg } from './scannerFiles';
import { parsePhoto, spendCredit } from './spendCredit';

type TransformAsked = ScannerCall & { body: { userId: string; faceImage: string } };

const transform = async (asked: TransformAsked, kind: TransformKind, option: string, facts: StoredItem['facts']) => {
  const { body, world, now } = asked;
  const { content, photo } = await parsePhoto(body.faceImage);
  await spendCredit(world, body.userId, now);
  const made = await makePicture(photo, kind, option);
  const [original, result] = [storeJpeg(world, content), storeJpeg(world, made)];
  const pictures = { originalUrl: original, [storedTransforms[kind].picture]: result };
  storeItem(world, now, { kind, userId: body.userId, pictures, facts });
  return pictureAnswer(asked, made, result, original);
};

/** "hime_cut" becomes "Hime Cut". */
const nameOf = (style: string) => style.replaceAll('_', ' ').replace(/\b\w/g, (letter) => letter.toUpperCase());

/** Each photo transform has its own field names, in the request and in the response. */
export const transformAnswers: ServiceAnswers<typeof scannerEndpoints> = {
  futureSelf: async (asked) => {
    const { targetAge } = asked.body;
    if (targetAge < 20 || targetAge > 100) throw refuse(400, 'The age is not between 20 and 100');
    return { future: await transform(asked, 'futureSelf', String(targetAge), { targetAge }) };
  },
  genderSwap: async (asked) => {
    const { targetGender } = asked.body;
    return { swapped: await transform(asked, 'genderSwap', targetGender, { targetGender }) };
  },
  petTwin: async (asked) => {
    const { petType } = asked.body;
    return { pet: await transform(asked, 'petTwin', petType, { petType }) };
  },
  kpopTransform: async (asked) => {
    const { style = 'auto' } = asked.body;
    return { kpop: await transform(asked, 'kpopTransform', style, { gender: style }) };
  },
  passportPhoto: async (asked) => {
    const { photoType } = asked.body;
    const passport = await transform(asked, 'passportPhoto', photoType, { backgroundType: photoType });
    return { passport, specs: passportPhotoSpecs[photoType] };
  },
  animeTransform: async (asked) => {
    const { style = 'ghibli' } = asked.body;
    return { anime: await transform(asked, 'animeTransform', style, { animeStyle: style }) };
  },
  thaiEraTransform: async (asked) => {
    const { era = '1980s' } = asked.body;
    return { eraImage: await transform(asked, 'thaiEraTransform', era, { era }) };
  },
  bridalTransform: async (asked) => {
    const { gender = 'bride', style = 'western' } = asked.body;
    const facts = { bridalStyle: style, gender };
    return { bridalImage: await transform(asked, 'bridalTransform', `${gender} ${style}`, facts) };
  },
  hairstyle: async (asked) => {
    const { style } = asked.body;
    return { styled: await transform(asked, 'hairstyle', style, { styleName: nameOf(style) }) };
  },
};
