import { z } from 'zod';
import type { TransformKind } from '@/base/routes/faceTransforms';
import { listOf, maybe, number, text } from './commonSchemas';
import { HAIRSTYLES } from './hairstyles';

/** Either field may carry the picture. */
const TransformImageResultSchema = z.object({
  imageUrl: text,
  imageBase64: text,
});
type Picture = z.output<typeof TransformImageResultSchema>;

export const PassportPhotoSpecsSchema = z.object({
  printSize: text,
  pixelWidth: number,
  pixelHeight: number,
  aspectRatio: text,
  background: text,
});

export type MadePicture = { success?: boolean; picture: Picture; specs?: z.output<typeof PassportPhotoSpecsSchema> };

const answered = {
  success: maybe(z.boolean()),
  generationId: text,
  original: maybe(TransformImageResultSchema),
  description: text,
};

/** What a transform is asked for beside the photo, the name that the picture has in its answer, and what else is there. */
const transform = <Options extends z.ZodRawShape, Name extends string, More extends z.ZodRawShape>(
  options: Options,
  picture: Name,
  more: More,
) => {
  const answer = { ...answered, ...more, [picture]: TransformImageResultSchema };
  return {
    body: z.object({ userId: z.string(), faceImage: z.string(), ...options }),
    response: z
      .object(answer as typeof answered & More & Record<Name, typeof TransformImageResultSchema>)
      .transform((given): MadePicture => {
        const { success, specs, [picture]: made } = given as Record<string, never>;
        return { success, specs, picture: made ?? {} };
      }),
  };
};

const targetGender = z.enum(['male', 'female']);
const PetTypeSchema = z.enum(['dog', 'cat']);
const KpopStyleSchema = z.enum(['auto', 'cute', 'cool', 'elegant', 'fierce']);
export const PassportPhotoTypeSchema = z.enum([
  'thai_id',
  'thai_passport',
  'thai_drivers',
  'resume',
  'japan_visa',
  'korea_visa',
  'china_visa',
  'us_visa',
]);
const AnimeStyleSchema = z.enum(['ghibli', 'skyglow', 'shonen', 'shojo', 'chibi', 'classic90s', 'modern']);
export const ThaiEraSchema = z.enum(['1960s', '1970s', '1980s', '1990s', '2000s', '2010s']);
const BridalGenderSchema = z.enum(['bride', 'groom']);
export const BridalStyleSchema = z.enum(['thai', 'western', 'korean', 'beach', 'chinese', 'glamorous']);
export const HairstyleSchema = z.enum(HAIRSTYLES);

export const transformEndpoints = {
  futureSelf: transform({ targetAge: z.number(), currentAge: z.number().optional() }, 'future', { targetAge: number }),
  genderSwap: transform({ targetGender }, 'swapped', { targetGender: maybe(targetGender) }),
  petTwin: transform({ petType: PetTypeSchema }, 'pet', { petType: maybe(PetTypeSchema) }),
  kpopTransform: transform({ style: KpopStyleSchema.optional() }, 'kpop', { style: maybe(KpopStyleSchema) }),
  passportPhoto: transform({ photoType: PassportPhotoTypeSchema }, 'passport', {
    photoType: maybe(PassportPhotoTypeSchema),
    photoTypeLabel: text,
    photoTypeLabelTh: text,
    specs: maybe(PassportPhotoSpecsSchema),
  }),
  animeTransform: transform({ style: AnimeStyleSchema.optional() }, 'anime', { style: maybe(AnimeStyleSchema) }),
  thaiEraTransform: transform({ era: ThaiEraSchema.optional() }, 'eraImage', {
    era: maybe(ThaiEraSchema),
    eraName: text,
    eraNameTh: text,
    generatedAt: text,
  }),
  bridalTransform: transform(
    { gender: BridalGenderSchema.optional(), style: BridalStyleSchema.optional() },
    'bridalImage',
    {
      gender: maybe(BridalGenderSchema),
      style: text,
      styleName: text,
      generatedAt: text,
    },
  ),
  hairstyle: transform({ style: HairstyleSchema }, 'styled', {
    style: maybe(HairstyleSchema),
    styleName: text,
    styleNameTh: text,
    category: text,
  }),
} satisfies Record<TransformKind, object>;

/** Where the history lists each, and what it calls the picture and what was chosen. */
export const storedTransforms = {
  futureSelf: { list: 'futureSelf', picture: 'futureUrl', choice: 'targetAge' },
  genderSwap: { list: 'genderSwap', picture: 'swappedUrl', choice: 'targetGender' },
  petTwin: { list: 'petTwin', picture: 'petUrl', choice: 'petType' },
  kpopTransform: { list: 'kpopTransform', picture: 'kpopUrl', choice: 'gender' },
  passportPhoto: { list: 'passportPhotos', picture: 'passportUrl', choice: 'backgroundType' },
  animeTransform: { list: 'animeTransform', picture: 'animeUrl', choice: 'animeStyle' },
  thaiEraTransform: { list: 'thaiEraTransform', picture: 'eraUrl', choice: 'era' },
  bridalTransform: { list: 'bridalTransform', picture: 'bridalUrl', choice: 'bridalStyle' },
  hairstyle: { list: 'hairstyles', picture: 'styledUrl', choice: 'styleName' },
} as const satisfies Record<TransformKind, object>;

/** The footers that a picture may get. */
export const FooterFeatureTypeSchema = z.enum([
  'hairstyle',
  'anime',
  'baby',
  'futureSelf',
  'genderSwap',
  'petTwin',
  'kpop',
  'passport',
  'bridal',
  'thaiEra',
  'skinScan',
  'comparison',
  'default',
]);

export const HairstyleOptionSchema = z.object({
  id: text,
  name: text,
  nameTh: text,
  description: text,
});
export const HairstyleListResponseSchema = z.object({
  success: z.boolean(),
  categories: z.record(z.string(), listOf(HairstyleOptionSchema)),
  totalStyles: number,
});
