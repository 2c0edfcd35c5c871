/*
 * Defines the bridal transform, in which one choice string joins a role and a style, such as
 * "groom_korean". `bridalOptions` builds these strings and `parseBridalOption` takes them apart
 * again, for the request as well as for the controls on the screen, so the two must agree on the
 * format.
 */
import { transformFeature } from '../transformFeature';

export const BRIDAL_GENDER_OPTIONS = [
  { value: 'bride', labelKey: 'face_skin_scanner.bridal_transform_bride' },
  { value: 'groom', labelKey: 'face_skin_scanner.bridal_transform_groom' },
] as const;

/** Each style with the pictures of both roles. */
const STYLES = [
  { style: 'thai', bride: 'bridal-style-thai.jpg', groom: 'groom-style-thai.jpg' },
  { style: 'western', bride: 'bridal-style-western.jpg', groom: 'groom-style-classic.jpg' },
  { style: 'korean', bride: 'bridal-style-korean.jpg', groom: 'groom-style-modern.jpg' },
  { style: 'beach', bride: 'bridal-style-beach.jpg', groom: 'groom-style-beach.jpg' },
  { style: 'chinese', bride: 'bridal-style-chinese.jpg', groom: 'groom-style-chinese.jpg' },
  { style: 'glamorous', bride: 'bridal-style-glamorous.jpg', groom: 'groom-style-glamorous.jpg' },
] as const;

/**
 * Derived from the toggle's options, so a new role there also demands a picture in each row of
 * `STYLES`.
 */
type Role = (typeof BRIDAL_GENDER_OPTIONS)[number]['value'];

/** Splits a choice, such as "groom_korean", into role and style. */
export const parseBridalOption = (choice: unknown) => {
  // Only the first two parts count, so a style name must not contain an underscore.
  const [role, named] = String(choice).split('_');
  const gender: Role = role === 'groom' ? 'groom' : 'bride';
  // Anything unknown falls back to bride and western: the number 35 gives the role "35" and no
  // style, hence { gender: 'bride', style: 'western' }.
  const style = STYLES.find((one) => one.style === named)?.style ?? 'western';
  return { gender, style };
};

/**
 * The rest pattern leaves just the two pictures in `images`, so the role can index them. For
 * 'groom' the Korean row gives the value "groom_korean" and the image 'groom-style-modern.jpg'.
 * The label keys leave out the role, so both roles share their words.
 */
export const bridalOptions = (role: Role) =>
  STYLES.map(({ style, ...images }) => ({
    value: `${role}_${style}` as const,
    image: images[role],
    labelKey: `face_skin_scanner.bridal_style_${style}` as const,
    descriptionKey: `face_skin_scanner.bridal_style_${style}_desc` as const,
  }));

export const bridalTransformConfig = transformFeature('bridalTransform', {
  featureKey: 'bridal',
  historyTitle: 'face_skin_scanner.settings_bridal_transform',
  footerType: 'bridal',
  after: 'loading_bridal',
  waiting: {
    title: 'loading_creating_bridal',
    stages: [
      'loading_analyzing_features',
      'loading_applying_bridal',
      'loading_adding_elegant',
      'loading_adding_touches',
    ],
  },
  captureVariant: 'bridal',
  options: [...bridalOptions('bride'), ...bridalOptions('groom')],
  defaultValue: 'bride_western',
  exampleLabel: 'face_skin_scanner.loading_your_photo',
  exampleImages: [
    {
      before: 'bridal-input-1.jpg',
      after: 'bridal-output-western.jpg',
      afterLabelKey: 'face_skin_scanner.bridal_style_western',
    },
    {
      before: 'bridal-input-2.jpg',
      after: 'bridal-output-thai.jpg',
      afterLabelKey: 'face_skin_scanner.bridal_style_thai',
    },
  ],
  /** With the role: "Korean Groom". */
  formatSuccessBadgeLabel: (choice, { t }) => t(`face_skin_scanner.bridal_${choice}`),
  /** The service stores the style without the role. */
  nameStored: (style) => bridalOptions('bride').find(({ value }) => value === `bride_${style}`)?.labelKey,
  request: parseBridalOption,
});
