/** The face scanner's photo transforms. The keys are the service's names, the values those of the pages. */
export const faceTransforms = {
  futureSelf: 'future_self',
  genderSwap: 'gender_swap',
  petTwin: 'pet_twin',
  kpopTransform: 'kpop_transform',
  passportPhoto: 'passport_photo',
  animeTransform: 'anime_transform',
  thaiEraTransform: 'thai_era_transform',
  bridalTransform: 'bridal_transform',
  hairstyle: 'hairstyle',
} as const;

export type TransformKind = keyof typeof faceTransforms;

export const TRANSFORM_KINDS = Object.keys(faceTransforms) as TransformKind[];
