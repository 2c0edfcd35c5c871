import type { TransformKind } from '@/base/routes/faceTransforms';
import type { scannerEndpoints } from '@/mini-apps/face-scanner/api/endpoints';
import { storedTransforms } from '@/mini-apps/face-scanner/api/transformSchemas';
import type { Answers } from '../serve';
import type { StoredItem } from './faceScannerState';
import { generate, photoIn, refuse } from './generate';
import { type Asked, keep } from './items';
import { handOut, makePicture } from './makePicture';
import { addressOfPicture, storeJpeg } from './scannerFiles';
import { documents, eras, hairstyles, weddings } from './styleNames';

type TransformAsked = Asked & { body: { userId: string; faceImage: string } };

const transform = async (asked: TransformAsked, kind: TransformKind, option: string, facts: StoredItem['facts']) => {
  const { body, world, request, now } = asked;
  const { content, photo } = await photoIn(body.faceImage);
  await generate(world, body.userId, now);
  const made = await makePicture(photo, kind, option);
  const [original, result] = [storeJpeg(world, content), storeJpeg(world, made)];
  const pictures = { originalUrl: original, [storedTransforms[kind].picture]: result };
  const { id } = keep(world, now, { kind, userId: body.userId, pictures, facts });
  return {
    answer: {
      success: true,
      generationId: id,
      original: { imageUrl: addressOfPicture(world, request, original) },
      description: `${kind}: ${option}`,
    },
    picture: handOut(asked, made, result, original),
  };
};

/** Every photo transform has its own names for what is asked and what comes back. */
export const transformAnswers: Answers<typeof scannerEndpoints> = {
  futureSelf: async (asked) => {
    const { targetAge } = asked.body;
    if (targetAge < 20 || targetAge > 100) throw refuse(400, 'The age is not between 20 and 100');
    const { answer, picture } = await transform(asked, 'futureSelf', String(targetAge), { targetAge });
    return { ...answer, targetAge, future: picture };
  },
  genderSwap: async (asked) => {
    const { targetGender } = asked.body;
    const { answer, picture } = await transform(asked, 'genderSwap', targetGender, { targetGender });
    return { ...answer, targetGender, swapped: picture };
  },
  petTwin: async (asked) => {
    const { petType } = asked.body;
    const { answer, picture } = await transform(asked, 'petTwin', petType, { petType });
    return { ...answer, petType, pet: picture };
  },
  kpopTransform: async (asked) => {
    const { style = 'auto' } = asked.body;
    const { answer, picture } = await transform(asked, 'kpopTransform', style, { gender: style });
    return { ...answer, style, kpop: picture };
  },
  passportPhoto: async (asked) => {
    const { photoType } = asked.body;
    const { name, nameTh, specs } = documents[photoType];
    const { answer, picture } = await transform(asked, 'passportPhoto', photoType, { backgroundType: photoType });
    return { ...answer, photoType, photoTypeLabel: name, photoTypeLabelTh: nameTh, passport: picture, specs };
  },
  animeTransform: async (asked) => {
    const { style = 'ghibli' } = asked.body;
    const { answer, picture } = await transform(asked, 'animeTransform', style, { animeStyle: style });
    return { ...answer, style, anime: picture };
  },
  thaiEraTransform: async (asked) => {
    const { era = '1980s' } = asked.body;
    const { name, nameTh } = eras[era];
    const { answer, picture } = await transform(asked, 'thaiEraTransform', era, { era });
    const generatedAt = asked.now.toISOString();
    return { ...answer, era, eraName: name, eraNameTh: nameTh, eraImage: picture, generatedAt };
  },
  bridalTransform: async (asked) => {
    const { gender = 'bride', style = 'western' } = asked.body;
    const facts = { bridalStyle: style, gender };
    const { answer, picture } = await transform(asked, 'bridalTransform', `${gender} ${style}`, facts);
    const generatedAt = asked.now.toISOString();
    return { ...answer, gender, style, styleName: weddings[style], bridalImage: picture, generatedAt };
  },
  hairstyle: async (asked) => {
    const { style } = asked.body;
    const { name, nameTh, category } = hairstyles[style];
    const { answer, picture } = await transform(asked, 'hairstyle', style, { styleName: name });
    return { ...answer, style, styleName: name, styleNameTh: nameTh, category, styled: picture };
  },
  hairstyleList: () => {
    const all = Object.entries(hairstyles).map(([id, style]) => ({ id, ...style }));
    const categories = Object.fromEntries(
      all.map(({ category }) => [category, all.filter((style) => style.category === category)]),
    );
    return { success: true, categories, totalStyles: all.length };
  },
};
