import type { TransformKind } from '@/base/routes/faceTransforms';
import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import { storedTransforms } from '@/mini-apps/face-scanner/api/transformSchemas';
import { refuse, type ServiceHandlers } from '../serve';
import type { StoredItem } from './faceScannerState';
import { type ScannerCall, storeItem } from './items';
import { makePicture, pictureAnswer } from './makePicture';
import { passportPhotoSpecs } from './passportPhotoSpecs';
import { storeJpeg } from './scannerFiles';
import { parsePhoto, spendCredit } from './spendCredit';

type TransformCall = ScannerCall & { body: { userId: string; faceImage: string } };

const transform = async (call: TransformCall, kind: TransformKind, option: string, facts: StoredItem['facts']) => {
  const { body, world, now } = call;
  const { content, photo } = await parsePhoto(body.faceImage);
  await spendCredit(world, body.userId, now);
  const made = await makePicture(photo, kind, option);
  const [original, result] = [storeJpeg(world, content), storeJpeg(world, made)];
  const pictures = { originalUrl: original, [storedTransforms[kind].picture]: result };
  storeItem(world, now, { kind, userId: body.userId, pictures, facts });
  return pictureAnswer(call, made, result, original);
};

/** "hime_cut" becomes "Hime Cut". */
const nameOf = (style: string) => style.replaceAll('_', ' ').replace(/\b\w/g, (letter) => letter.toUpperCase());

/** Each photo transform has its own field names, in the request and in the response. */
export const transformHandlers: ServiceHandlers<typeof scannerEndpoints> = {
  futureSelf: async (call) => {
    const { targetAge } = call.body;
    if (targetAge < 20 || targetAge > 100) throw refuse(400, 'The age is not between 20 and 100');
    return { future: await transform(call, 'futureSelf', String(targetAge), { targetAge }) };
  },
  genderSwap: async (call) => {
    const { targetGender } = call.body;
    return { swapped: await transform(call, 'genderSwap', targetGender, { targetGender }) };
  },
  petTwin: async (call) => {
    const { petType } = call.body;
    return { pet: await transform(call, 'petTwin', petType, { petType }) };
  },
  kpopTransform: async (call) => {
    const { style = 'auto' } = call.body;
    return { kpop: await transform(call, 'kpopTransform', style, { gender: style }) };
  },
  passportPhoto: async (call) => {
    const { photoType } = call.body;
    const passport = await transform(call, 'passportPhoto', photoType, { backgroundType: photoType });
    return { passport, specs: passportPhotoSpecs[photoType] };
  },
  animeTransform: async (call) => {
    const { style = 'ghibli' } = call.body;
    return { anime: await transform(call, 'animeTransform', style, { animeStyle: style }) };
  },
  thaiEraTransform: async (call) => {
    const { era = '1980s' } = call.body;
    return { eraImage: await transform(call, 'thaiEraTransform', era, { era }) };
  },
  bridalTransform: async (call) => {
    const { gender = 'bride', style = 'western' } = call.body;
    const facts = { bridalStyle: style, gender };
    return { bridalImage: await transform(call, 'bridalTransform', `${gender} ${style}`, facts) };
  },
  hairstyle: async (call) => {
    const { style } = call.body;
    return { styled: await transform(call, 'hairstyle', style, { styleName: nameOf(style) }) };
  },
};
