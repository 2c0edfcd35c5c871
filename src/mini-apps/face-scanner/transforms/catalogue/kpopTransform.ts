import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

const STYLES = [
  { value: 'auto', emoji: '✨' },
  { value: 'cute', emoji: '🥰' },
  { value: 'cool', emoji: '😎' },
  { value: 'elegant', emoji: '👑' },
  { value: 'fierce', emoji: '🔥' },
] as const;

const KPOP_STYLE_OPTIONS = STYLES.map((style) => ({
  ...style,
  labelKey: `face_skin_scanner.kpop_style_${style.value}` as const,
  descriptionKey: `face_skin_scanner.kpop_style_${style.value}_desc` as const,
}));

const styleOf = optionOf(KPOP_STYLE_OPTIONS, 'auto');

export const kpopTransformConfig = transformFeature('kpopTransform', {
  featureKey: 'kpop',
  historyTitle: 'face_skin_scanner.settings_kpop_transform',
  footerType: 'kpop',
  timeConstant: 35_000,
  before: 'loading_you',
  after: 'loading_kpop_idol',
  waiting: {
    title: 'loading_becoming_kpop',
    stages: ['loading_analyzing_face', 'loading_styling_makeup', 'loading_applying_idol', 'loading_perfecting'],
  },
  captureVariant: 'styleGrid',
  options: KPOP_STYLE_OPTIONS,
  defaultValue: 'auto',
  exampleImages: [
    {
      before: 'kpop-input-1.jpg',
      after: 'kpop-output-1.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.kpop_transform',
    },
    {
      before: 'kpop-input-2.jpg',
      after: 'kpop-output-2.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.kpop_transform',
    },
  ],
  i18n: {
    headerTitle: 'face_skin_scanner.kpop_transform',
    cardSubtitle: 'face_skin_scanner.kpop_subtitle',
    screenTitle: 'face_skin_scanner.kpop_transform_title',
    screenSubtitle: 'face_skin_scanner.kpop_transform_subtitle',
    selectionTitle: 'face_skin_scanner.kpop_transform_select_style',
  },
  formatSuccessBadgeLabel: labelOf(KPOP_STYLE_OPTIONS, 'auto'),
  formatStyleLabel: labelOf(KPOP_STYLE_OPTIONS, 'auto'),
  formatHistoryLine: (style, i18n) =>
    style
      ? i18n.t('face_skin_scanner.history_kpop_style', { style })
      : i18n.t('face_skin_scanner.history_kpop_default'),
  request: (choice) => ({ style: styleOf(choice) }),
});
