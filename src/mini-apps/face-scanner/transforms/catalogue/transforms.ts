import type { TransformKind } from '@/base/routes/faceTransforms';
import type { TransformFeatureConfig } from '../transformFeature';
import { animeTransformConfig } from './animeTransform';
import { bridalTransformConfig } from './bridalTransform';
import { futureSelfConfig } from './futureSelf';
import { genderSwapConfig } from './genderSwap';
import { hairstyleConfig } from './hairstyle';
import { kpopTransformConfig } from './kpopTransform';
import { passportPhotoConfig } from './passportPhoto';
import { petTwinConfig } from './petTwin';
import { thaiEraTransformConfig } from './thaiEraTransform';

/** All photo transforms, in the order of their cards on the scanner's home page. */
export const transforms: Record<TransformKind, TransformFeatureConfig> = {
  hairstyle: hairstyleConfig,
  futureSelf: futureSelfConfig,
  genderSwap: genderSwapConfig,
  animeTransform: animeTransformConfig,
  kpopTransform: kpopTransformConfig,
  bridalTransform: bridalTransformConfig,
  thaiEraTransform: thaiEraTransformConfig,
  passportPhoto: passportPhotoConfig,
  petTwin: petTwinConfig,
};
