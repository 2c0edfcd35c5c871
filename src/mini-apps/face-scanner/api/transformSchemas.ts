/*
 * Declares the requests and answers of the picture transforms, and the names under which the
 * history keeps them. The local `transform` function builds the body and response schemas of an
 * endpoint from its options and the name of its picture field. Its response schema renames that
 * field to `picture`, so the callers handle one `TransformResult` whatever the kind. The tables
 * are checked against `TransformKind`, so a new kind doesn't compile until both have an entry for
 * it.
 */
import { z } from 'zod';
import type { TransformKind } from '@/base/routes/faceTransforms';
import { flag, listOf, maybe, number, text } from './commonSchemas';
import { HAIRSTYLES } from './hairstyles';

/** Either field may carry the picture. */
const TransformImageResultSchema = z.object({ imageUrl: text, imageBase64: text }).catch({});
/**
 * Both fields may be absent, since the schema replaces an unreadable picture with an empty object.
 */
type Picture = z.output<typeof TransformImageResultSchema>;

export const PassportPhotoSpecsSchema = z.object({
  printSize: text,
  pixelWidth: number,
  pixelHeight: number,
  background: text,
});

/**
 * The common shape after parsing. The service's own field names, such as "swapped" or "eraImage",
 * don't get past the schema.
 */
export type TransformResult = {
  success?: boolean;
  /**
   * Always an object, even if no picture came. Look at its fields to find out whether there is
   * one.
   */
  picture: Picture;
  specs?: z.output<typeof PassportPhotoSpecsSchema>;
};

/** Declares a transform's endpoint. `options` are sent with the photo, and `picture` names the field with the result. */
const transform = <Options extends z.ZodRawShape, Name extends string>(options: Options, picture: Name) => {
  // The key of the picture is computed, so the compiler sees it as just some string. The cast in
  // `response` puts the exact `Name` back.
  const answer = {
    success: flag,
    specs: maybe(PassportPhotoSpecsSchema),
    [picture]: TransformImageResultSchema,
  };
  return {
    body: z.object({ userId: z.string(), faceImage: z.string(), ...options }),
    response: z
      .object(answer as Omit<typeof answer, string> & Record<Name, typeof TransformImageResultSchema>)
      .transform((given): TransformResult => {
        // With `picture` set to "pet", the answer `{ success: true, pet: { imageUrl } }` becomes
        // `{ success: true, specs: undefined, picture: { imageUrl } }`. The cast to `never` values
        // lets each field fit its type in `TransformResult`, so the compiler won't notice a wrong
        // assignment here.
        const { success, specs, [picture]: made = {} } = given as Record<string, never>;
        return { success, specs, picture: made };
      }),
  };
};

/**
 * The request may leave the style out, which is not the same as sending 'auto'.
 */
const KpopStyleSchema = z.enum(['auto', 'cute', 'cool', 'elegant', 'fierce']);
/**
 * Unlike the styles for K-pop, anime and bridal pictures, the photo type is required in its
 * request.
 */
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
/**
 * These values are sent as they stand, and the enum rejects any other. Changing one changes the
 * request.
 */
const AnimeStyleSchema = z.enum(['ghibli', 'skyglow', 'shonen', 'shojo', 'chibi', 'classic90s', 'modern']);
const ThaiEraSchema = z.enum(['1960s', '1970s', '1980s', '1990s', '2000s', '2010s']);
const BridalStyleSchema = z.enum(['thai', 'western', 'korean', 'beach', 'chinese', 'glamorous']);

/**
 * The second argument must be the field in which the service returns the picture. It differs from
 * the history's name: a bridal picture comes as "bridalImage" here, but as "bridalUrl" in
 * `storedTransforms`.
 */
export const transformEndpoints = {
  futureSelf: transform({ targetAge: z.number(), currentAge: z.number().optional() }, 'future'),
  genderSwap: transform({ targetGender: z.enum(['male', 'female']) }, 'swapped'),
  petTwin: transform({ petType: z.enum(['dog', 'cat']) }, 'pet'),
  kpopTransform: transform({ style: KpopStyleSchema.optional() }, 'kpop'),
  passportPhoto: transform({ photoType: PassportPhotoTypeSchema }, 'passport'),
  animeTransform: transform({ style: AnimeStyleSchema.optional() }, 'anime'),
  thaiEraTransform: transform({ era: ThaiEraSchema.optional() }, 'eraImage'),
  bridalTransform: transform(
    { gender: z.enum(['bride', 'groom']).optional(), style: BridalStyleSchema.optional() },
    'bridalImage',
  ),
  hairstyle: transform({ style: z.enum(HAIRSTYLES) }, 'styled'),
} satisfies Record<TransformKind, object>;

/** The history's names for each kind of transform: for its list, its picture and the chosen option. */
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

/** The kinds of footer that the service can draw below a picture. */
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

const HairstyleOptionSchema = z.object({
  id: text,
  name: text,
  nameTh: text,
  description: text,
});
/**
 * `categories` maps the name of a category to its list of styles. The names are free strings, so a
 * new category needs no change here.
 */
export const HairstyleListResponseSchema = z.object({
  success: z.boolean(),
  categories: z.record(z.string(), listOf(HairstyleOptionSchema)),
  totalStyles: number,
});
