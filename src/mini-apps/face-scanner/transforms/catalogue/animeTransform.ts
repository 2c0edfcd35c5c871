import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { faceSkinScannerApiClient } from '../../api/faceSkinScannerApiClient';
import { labelOf, optionOf } from '../optionLabels';
import type { TransformFeatureConfig } from '../TransformFeatureConfig';
import { transformTexts } from '../transformTexts';

const STYLES = [
  { value: 'ghibli', image: 'anime-style-ghibli.jpg' },
  { value: 'skyglow', image: 'anime-style-skyglow.jpg' },
  { value: 'shonen', image: 'anime-style-shonen.jpg' },
  { value: 'shojo', image: 'anime-style-shojo.jpg' },
  { value: 'chibi', image: 'anime-style-chibi.jpg' },
  { value: 'classic90s', image: 'anime-style-90s.jpg' },
  { value: 'modern', image: 'anime-style-modern.jpg' },
] as const;

export const ANIME_STYLE_OPTIONS = STYLES.map((style) => ({
  ...style,
  labelKey: `face_skin_scanner.anime_style_${style.value}` as const,
  descriptionKey: `face_skin_scanner.anime_style_${style.value}_desc` as const,
}));

const styleOf = optionOf(ANIME_STYLE_OPTIONS, 'ghibli');

export const animeTransformConfig: TransformFeatureConfig = {
  featureKey: 'anime',
  featureName: 'anime_transform',
  loadingFeatureType: 'animeTransform',
  headerIcon: `${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/anime-transform.png`,
  footerType: 'anime',
  timeConstant: 35_000,
  captureVariant: 'styleImageGrid',
  options: ANIME_STYLE_OPTIONS,
  defaultValue: 'ghibli',
  exampleImages: [
    {
      before: 'anime-input-1.jpg',
      after: 'anime-output-ghibli.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.anime_style_ghibli',
    },
    {
      before: 'anime-input-2.jpg',
      after: 'anime-output-skyglow.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.anime_style_skyglow',
    },
  ],
  i18n: {
    ...transformTexts('anime_transform'),
    headerTitle: 'face_skin_scanner.anime_transform',
    screenTitle: 'face_skin_scanner.anime_transform_title',
    screenSubtitle: 'face_skin_scanner.anime_transform_subtitle',
    selectionTitle: 'face_skin_scanner.anime_transform_select_style',
    beforeLabel: 'face_skin_scanner.loading_you',
    afterLabel: 'face_skin_scanner.loading_anime',
  },
  formatSuccessBadgeLabel: labelOf(ANIME_STYLE_OPTIONS, 'ghibli'),
  formatStyleLabel: labelOf(ANIME_STYLE_OPTIONS, 'ghibli'),
  generate: async (userId, faceImage, choice) => {
    const answer = await faceSkinScannerApiClient.animeTransform({ userId, faceImage, style: styleOf(choice) });
    return { success: answer.success, picture: answer.anime };
  },
};
