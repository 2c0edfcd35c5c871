/*
 * Defines the anime transform as data: its styles, waiting texts, examples and the body of its
 * request, all handed to `transformFeature`. The user picks from picture tiles, and the value of
 * the chosen style is what the request carries.
 */
import { transformFeature } from '../transformFeature';

/**
 * Each value also forms the text keys of its style, so a new one needs a label and a `_desc` text.
 * The image is named separately, as 'classic90s' with its file 'anime-style-90s.jpg' shows.
 */
const STYLES = [
  { value: 'ghibli', image: 'anime-style-ghibli.jpg' },
  { value: 'skyglow', image: 'anime-style-skyglow.jpg' },
  { value: 'shonen', image: 'anime-style-shonen.jpg' },
  { value: 'shojo', image: 'anime-style-shojo.jpg' },
  { value: 'chibi', image: 'anime-style-chibi.jpg' },
  { value: 'classic90s', image: 'anime-style-90s.jpg' },
  { value: 'modern', image: 'anime-style-modern.jpg' },
] as const;

export const animeTransformConfig = transformFeature('animeTransform', {
  featureKey: 'anime',
  footerType: 'anime',
  after: 'loading_anime',
  waiting: {
    title: 'loading_creating_anime',
    stages: [
      'loading_analyzing_features',
      'loading_applying_anime',
      'loading_adding_character',
      'loading_final_render',
    ],
  },
  captureVariant: 'styleImageGrid',
  options: STYLES.map((style) => ({
    ...style,
    labelKey: `face_skin_scanner.anime_style_${style.value}`,
    descriptionKey: `face_skin_scanner.anime_style_${style.value}_desc`,
  })),
  defaultValue: 'ghibli',
  exampleLabel: 'face_skin_scanner.loading_your_photo',
  exampleImages: [
    {
      before: 'anime-input-1.jpg',
      after: 'anime-output-ghibli.jpg',
      afterLabelKey: 'face_skin_scanner.anime_style_ghibli',
    },
    {
      before: 'anime-input-2.jpg',
      after: 'anime-output-skyglow.jpg',
      afterLabelKey: 'face_skin_scanner.anime_style_skyglow',
    },
  ],
  storedLine: 'face_skin_scanner.transform_stored',
  // Wraps the choice under the name `style`: 'chibi' becomes { style: 'chibi' }.
  request: (style) => ({ style }),
});
