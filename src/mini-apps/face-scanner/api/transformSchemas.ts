import { z } from 'zod';

/** The photo transforms: what each may be asked for, and the pictures that it answers. */

const targetGender = z.enum(['male', 'female']);
export const PetTypeSchema = z.enum(['dog', 'cat']);
export const KpopStyleSchema = z.enum(['auto', 'cute', 'cool', 'elegant', 'fierce']);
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
export const AnimeStyleSchema = z.enum(['ghibli', 'skyglow', 'shonen', 'shojo', 'chibi', 'classic90s', 'modern']);
export const ThaiEraSchema = z.enum(['1960s', '1970s', '1980s', '1990s', '2000s', '2010s']);
export const BridalGenderSchema = z.enum(['bride', 'groom']);
export const BridalStyleSchema = z.enum(['thai', 'western', 'korean', 'beach', 'chinese', 'glamorous']);
export const HairstyleSchema = z.enum([
  'lob',
  'bob',
  'layer_cut',
  'curtain_bangs',
  'soft_wave',
  'straight_long',
  'ponytail',
  'korean_perm',
  'wolf_cut',
  'messy_bun',
  'half_up',
  'pixie_cut',
  'side_part',
  'blunt_cut',
  'shag',
  'feather_cut',
  'braids',
  'spiral_perm',
  'hime_cut',
  'baby_bangs',
]);

/** Either field may carry the picture. */
export const TransformImageResultSchema = z.object({
  imageUrl: z.string().nullish(),
  imageBase64: z.string().optional(),
});

const asked = { userId: z.string(), faceImage: z.string() };

const answered = {
  success: z.boolean(),
  generationId: z.string(),
  original: TransformImageResultSchema,
  description: z.string().nullish(),
};

export const FutureSelfRequestSchema = z.object({
  ...asked,
  targetAge: z.number(),
  currentAge: z.number().optional(),
});
export const FutureSelfResponseSchema = z.object({
  ...answered,
  targetAge: z.number(),
  future: TransformImageResultSchema,
});

export const GenderSwapRequestSchema = z.object({ ...asked, targetGender });
export const GenderSwapResponseSchema = z.object({ ...answered, targetGender, swapped: TransformImageResultSchema });

export const PetTwinRequestSchema = z.object({ ...asked, petType: PetTypeSchema });
export const PetTwinResponseSchema = z.object({
  ...answered,
  petType: PetTypeSchema,
  pet: TransformImageResultSchema,
});

export const KpopTransformRequestSchema = z.object({ ...asked, style: KpopStyleSchema.optional() });
export const KpopTransformResponseSchema = z.object({
  ...answered,
  style: KpopStyleSchema,
  kpop: TransformImageResultSchema,
});

export const PassportPhotoSpecsSchema = z.object({
  printSize: z.string(),
  pixelWidth: z.number(),
  pixelHeight: z.number(),
  aspectRatio: z.string(),
  background: z.string(),
});
export const PassportPhotoRequestSchema = z.object({ ...asked, photoType: PassportPhotoTypeSchema });
export const PassportPhotoResponseSchema = z.object({
  ...answered,
  photoType: PassportPhotoTypeSchema,
  photoTypeLabel: z.string(),
  photoTypeLabelTh: z.string(),
  passport: TransformImageResultSchema,
  specs: PassportPhotoSpecsSchema,
});

export const AnimeTransformRequestSchema = z.object({ ...asked, style: AnimeStyleSchema.optional() });
export const AnimeTransformResponseSchema = z.object({
  ...answered,
  style: AnimeStyleSchema,
  anime: TransformImageResultSchema,
});

export const ThaiEraTransformRequestSchema = z.object({ ...asked, era: ThaiEraSchema.optional() });
export const ThaiEraTransformResponseSchema = z.object({
  ...answered,
  era: ThaiEraSchema,
  eraName: z.string(),
  eraNameTh: z.string(),
  eraImage: TransformImageResultSchema,
  generatedAt: z.string(),
});

export const BridalTransformRequestSchema = z.object({
  ...asked,
  gender: BridalGenderSchema.optional(),
  style: BridalStyleSchema.optional(),
});
export const BridalTransformResponseSchema = z.object({
  ...answered,
  gender: BridalGenderSchema,
  style: z.string(),
  styleName: z.string(),
  bridalImage: TransformImageResultSchema,
  generatedAt: z.string(),
});

export const HairstyleRequestSchema = z.object({ ...asked, style: HairstyleSchema });
export const HairstyleResponseSchema = z.object({
  ...answered,
  style: HairstyleSchema,
  styleName: z.string(),
  styleNameTh: z.string(),
  category: z.string(),
  styled: TransformImageResultSchema,
});

export const HairstyleOptionSchema = z.object({
  id: z.string(),
  name: z.string(),
  nameTh: z.string(),
  description: z.string(),
});
export const HairstyleListResponseSchema = z.object({
  success: z.boolean(),
  categories: z.record(z.string(), z.array(HairstyleOptionSchema)),
  totalStyles: z.number(),
});

/** What two faces would have: a boy and a girl, either of which may fail. */
export const BabyGeneratorRequestSchema = z.object({
  userId: z.string(),
  faceABase64: z.string(),
  faceBBase64: z.string(),
  comparisonId: z.string().optional(),
});
export const BabyImageResultSchema = z.object({
  imageBase64: z.string().nullable(),
  gcsPath: z.string().nullable(),
  description: z.string().nullish(),
  success: z.boolean(),
});
export const BabyTraitsSchema = z.object({
  model: z.string(),
  generated: z.boolean(),
  type: z.string(),
  age: z.string(),
});
export const BabyGeneratorResultSchema = z.object({
  boy: BabyImageResultSchema,
  girl: BabyImageResultSchema,
  traits: BabyTraitsSchema,
});
export const BabyGeneratorResponseSchema = z.object({
  success: z.boolean(),
  babyId: z.string(),
  result: BabyGeneratorResultSchema,
  imagesStored: z.boolean(),
  isPlaceholder: z.boolean(),
  generationMethod: z.string(),
  disclaimer: z.string(),
  generatedAt: z.string(),
});
