import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

const STYLES = [
  { value: 'ghibli', image: 'anime-style-ghibli.jpg' },
  { value: 'skyglow', image: 'anime-style-skyglow.jpg' },
  { value: 'shonen', image: 'anime-style-shonen.jpg' },
  { value: 'shojo', image: 'anime-style-shojo.jpg' },
  { value: 'chibi', image: 'anime-style-chibi.jpg' },
  { value: 'classic90s', image: 'anime-style-90s.jpg' },
  { value: 'modern', image: 'anime-style-modern.jpg' },
] as const;

const ANIME_STYLE_OPTIONS = STYLES.map((style) => ({
  ...style,
  labelKey: `face_skin_scanner.anime_style_${style.value}` as const,
  descriptionKey: `face_skin_scanner.anime_style_${style.value}_desc` as const,
}));

const styleOf = optionOf(ANIME_STYLE_OPTIONS, 'ghibli');

export const animeTransformConfig = transformFeature('animeTransform', {
  featureKey: 'anime',
  historyTitle: 'face_skin_scanner.settings_anime_transform',
  footerType: 'anime',
  timeConstant: 35_000,
  before: 'loading_you',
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
    headerTitle: 'face_skin_scanner.anime_transform',
    cardSubtitle: 'face_skin_scanner.anime_subtitle',
    screenTitle: 'face_skin_scanner.anime_transform_title',
    screenSubtitle: 'face_skin_scanner.anime_transform_subtitle',
    selectionTitle: 'face_skin_scanner.anime_transform_select_style',
  },
  formatSuccessBadgeLabel: labelOf(ANIME_STYLE_OPTIONS, 'ghibli'),
  formatStyleLabel: labelOf(ANIME_STYLE_OPTIONS, 'ghibli'),
  formatHistoryLine: (style, i18n) =>
    style
      ? i18n.t('face_skin_scanner.history_anime_style', { style })
      : i18n.t('face_skin_scanner.history_anime_default'),
  request: (choice) => ({ style: styleOf(choice) }),
});
