import { labelOf, optionOf } from '../optionLabels';
import { transformFeature } from '../transformFeature';

const STYLES = [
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
] as const;

const HAIRSTYLE_OPTIONS = STYLES.map((value) => ({
  value,
  image: `hair-${value.replace('_', '-')}.jpg`,
  labelKey: `face_skin_scanner.hairstyle_${value}` as const,
  descriptionKey: `face_skin_scanner.hairstyle_${value}_desc` as const,
}));

const styleOf = optionOf(HAIRSTYLE_OPTIONS, 'lob');

export const hairstyleConfig = transformFeature('hairstyle', {
  featureKey: 'hairstyle',
  historyTitle: 'face_skin_scanner.settings_hairstyle',
  footerType: 'hairstyle',
  timeConstant: 20_000,
  before: 'loading_original',
  after: 'loading_new_style',
  waiting: {
    title: 'loading_styling_hair',
    stages: [
      'loading_analyzing_face_shape',
      'loading_applying_hairstyle',
      'loading_blending',
      'loading_adding_touches',
    ],
  },
  captureVariant: 'styleImageGrid',
  options: HAIRSTYLE_OPTIONS,
  defaultValue: 'lob',
  exampleImages: [
    {
      before: 'hair-input-1.jpg',
      after: 'hair-output-baby-bangs.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.hairstyle_baby_bangs',
    },
    {
      before: 'hair-input-2.jpg',
      after: 'hair-output-spiral-perm.jpg',
      beforeLabelKey: 'face_skin_scanner.loading_your_photo',
      afterLabelKey: 'face_skin_scanner.hairstyle_spiral_perm',
    },
  ],
  i18n: {
    headerTitle: 'face_skin_scanner.hairstyle_try_on',
    cardSubtitle: 'face_skin_scanner.hairstyle_subtitle',
    screenTitle: 'face_skin_scanner.hairstyle_title',
    screenSubtitle: 'face_skin_scanner.hairstyle_subtitle',
    selectionTitle: 'face_skin_scanner.hairstyle_select_style',
  },
  formatSuccessBadgeLabel: labelOf(HAIRSTYLE_OPTIONS, 'lob'),
  formatStyleLabel: labelOf(HAIRSTYLE_OPTIONS, 'lob'),
  formatHistoryLine: (style, i18n) =>
    style
      ? i18n.t('face_skin_scanner.history_hairstyle_style', { style })
      : i18n.t('face_skin_scanner.history_hairstyle_default'),
  request: (choice) => ({ style: styleOf(choice) }),
});
