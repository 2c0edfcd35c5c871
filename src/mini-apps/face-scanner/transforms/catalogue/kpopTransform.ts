/*
 * Sets up the K-Pop transform: the chosen style supplies the option texts and is sent as the style
 * of the request.
 */
import { transformFeature } from '../transformFeature';

/**
 * Just the value and emoji are listed, since both text keys follow from the value.
 */
const STYLES = [
  { value: 'auto', emoji: '✨' },
  { value: 'cute', emoji: '🥰' },
  { value: 'cool', emoji: '😎' },
  { value: 'elegant', emoji: '👑' },
  { value: 'fierce', emoji: '🔥' },
] as const;

/**
 * The spread keeps value and emoji and adds the keys: 'cute' gets kpop_style_cute and
 * kpop_style_cute_desc. A new style needs both texts.
 */
export const kpopTransformConfig = transformFeature('kpopTransform', {
  featureKey: 'kpop',
  footerType: 'kpop',
  after: 'loading_kpop_idol',
  waiting: {
    title: 'loading_becoming_kpop',
    stages: ['loading_analyzing_face', 'loading_styling_makeup', 'loading_applying_idol', 'loading_perfecting'],
  },
  captureVariant: 'styleGrid',
  options: STYLES.map((style) => ({
    ...style,
    labelKey: `face_skin_scanner.kpop_style_${style.value}`,
    descriptionKey: `face_skin_scanner.kpop_style_${style.value}_desc`,
  })),
  defaultValue: 'auto',
  exampleLabel: 'face_skin_scanner.loading_your_photo',
  exampleImages: [
    { before: 'kpop-input-1.jpg', after: 'kpop-output-1.jpg', afterLabelKey: 'face_skin_scanner.kpop_transform' },
    { before: 'kpop-input-2.jpg', after: 'kpop-output-2.jpg', afterLabelKey: 'face_skin_scanner.kpop_transform' },
  ],
  storedLine: 'face_skin_scanner.transform_stored',
  // 'auto' is sent like any other style, as { style: 'auto' }.
  request: (style) => ({ style }),
});
