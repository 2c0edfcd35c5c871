import { z } from 'zod';
import { listOf, maybe, number, text } from './commonSchemas';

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
  imageUrl: text,
  imageBase64: text,
});

const asked = { userId: z.string(), faceImage: z.string() };

const answered = {
  success: maybe(z.boolean()),
  generationId: text,
  original: maybe(TransformImageResultSchema),
  description: text,
};

export const FutureSelfRequestSchema = z.object({
  ...asked,
  targetAge: z.number(),
  currentAge: z.number().optional(),
});
export const FutureSelfResponseSchema = z.object({
  ...answered,
  targetAge: number,
  future: TransformImageResultSchema,
});

export const GenderSwapRequestSchema = z.object({ ...asked, targetGender });
export const GenderSwapResponseSchema = z.object({
  ...answered,
  targetGender: maybe(targetGender),
  swapped: TransformImageResultSchema,
});

export const PetTwinRequestSchema = z.object({ ...asked, petType: PetTypeSchema });
export const PetTwinResponseSchema = z.object({
  ...answered,
  petType: maybe(PetTypeSchema),
  pet: TransformImageResultSchema,
});

export const KpopTransformRequestSchema = z.object({ ...asked, style: KpopStyleSchema.optional() });
export const KpopTransformResponseSchema = z.object({
  ...answered,
  style: maybe(KpopStyleSchema),
  kpop: TransformImageResultSchema,
});

export const PassportPhotoSpecsSchema = z.object({
  printSize: text,
  pixelWidth: number,
  pixelHeight: number,
  aspectRatio: text,
  background: text,
});
export const PassportPhotoRequestSchema = z.object({ ...asked, photoType: PassportPhotoTypeSchema });
export const PassportPhotoResponseSchema = z.object({
  ...answered,
  photoType: maybe(PassportPhotoTypeSchema),
  photoTypeLabel: text,
  photoTypeLabelTh: text,
  passport: TransformImageResultSchema,
  specs: maybe(PassportPhotoSpecsSchema),
});

export const AnimeTransformRequestSchema = z.object({ ...asked, style: AnimeStyleSchema.optional() });
export const AnimeTransformResponseSchema = z.object({
  ...answered,
  style: maybe(AnimeStyleSchema),
  anime: TransformImageResultSchema,
});

export const ThaiEraTransformRequestSchema = z.object({ ...asked, era: ThaiEraSchema.optional() });
export const ThaiEraTransformResponseSchema = z.object({
  ...answered,
  era: maybe(ThaiEraSchema),
  eraName: text,
  eraNameTh: text,
  eraImage: TransformImageResultSchema,
  generatedAt: text,
});

export const BridalTransformRequestSchema = z.object({
  ...asked,
  gender: BridalGenderSchema.optional(),
  style: BridalStyleSchema.optional(),
});
export const BridalTransformResponseSchema = z.object({
  ...answered,
  gender: maybe(BridalGenderSchema),
  style: text,
  styleName: text,
  bridalImage: TransformImageResultSchema,
  generatedAt: text,
});

export const HairstyleRequestSchema = z.object({ ...asked, style: HairstyleSchema });
export const HairstyleResponseSchema = z.object({
  ...answered,
  style: maybe(HairstyleSchema),
  styleName: text,
  styleNameTh: text,
  category: text,
  styled: TransformImageResultSchema,
});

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

/** What two faces would have: a boy and a girl, either of which may fail. */
export const BabyGeneratorRequestSchema = z.object({
  userId: z.string(),
  faceABase64: z.string(),
  faceBBase64: z.string(),
  comparisonId: z.string().optional(),
});
export const BabyImageResultSchema = z.object({
  imageBase64: text,
  gcsPath: text,
  description: text,
  success: maybe(z.boolean()),
});
export const BabyTraitsSchema = z.object({
  model: text,
  generated: maybe(z.boolean()),
  type: text,
  age: text,
});
export const BabyGeneratorResultSchema = z.object({
  boy: maybe(BabyImageResultSchema),
  girl: maybe(BabyImageResultSchema),
  traits: maybe(BabyTraitsSchema),
});
export const BabyGeneratorResponseSchema = z.object({
  success: maybe(z.boolean()),
  babyId: text,
  result: BabyGeneratorResultSchema,
  imagesStored: maybe(z.boolean()),
  isPlaceholder: maybe(z.boolean()),
  generationMethod: text,
  disclaimer: text,
  generatedAt: text,
});
