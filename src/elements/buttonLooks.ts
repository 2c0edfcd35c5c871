import type { TextVariant } from './colors/variantColor';
import type { ColorToken } from './theme';

/** The gradients that have a start and an end. */
type GradientName = {
  [Token in ColorToken]: Token extends `gradient${infer Name}Start`
    ? `gradient${Name}End` extends ColorToken
      ? Name
      : never
    : never;
}[ColorToken];

export type ButtonLook = {
  fill?: ColorToken;
  gradient?: GradientName;
  /** The label's `Text` variant. */
  label: TextVariant;
  border?: ColorToken;
  shadow?: ColorToken | 'soft';
  /** The part that fades when the button is disabled. */
  dims?: 'label' | 'gradient';
};

export const buttonLooks = {
  brand: { fill: 'gradientBrandStart', gradient: 'Brand', label: 'light', shadow: 'shadowBrand', dims: 'gradient' },
  brand_flat: { fill: 'fillSecondary', label: 'brand', border: 'borderBrand', dims: 'label' },
  brand_dark: {
    fill: 'gradientBrandStart',
    gradient: 'BrandDark',
    label: 'light',
    shadow: 'shadowBrand',
    dims: 'gradient',
  },
  secondary: { fill: 'fillSecondary', label: 'brand', dims: 'label' },
  /** For buttons that can't be pressed yet: the label stays readable while they are disabled. */
  quinary: { fill: 'fillQuinary', label: 'weak' },
  senary: { fill: 'fillSenary', label: 'light', dims: 'label' },
  light: { fill: 'fillLight', label: 'brand', shadow: 'soft', dims: 'label' },
  light_gray: { fill: 'fillLightGray', label: 'primary', dims: 'label' },
  light_flat: { fill: 'fillLight', label: 'primary', border: 'borderDefault', dims: 'label' },
  chat: { fill: 'fillLight', label: 'chat', shadow: 'shadowHeavy' },
  lime_light: { fill: 'fillLimeLight', label: 'lime', dims: 'label' },
  cash: {
    fill: 'gradientBrandStart',
    gradient: 'ContactAdminsButton',
    label: 'light',
    shadow: 'shadowCash',
    dims: 'gradient',
  },
  warning: {
    fill: 'gradientWarningEnd',
    gradient: 'Warning',
    label: 'light',
    shadow: 'shadowWarning',
    dims: 'gradient',
  },
  danger: { fill: 'gradientDangerEnd', gradient: 'Danger', label: 'light', shadow: 'shadowDanger', dims: 'gradient' },
  coupon: { gradient: 'CouponButton', label: 'light' },
  expired_coupon: { gradient: 'ExpiredCouponButton', label: 'light' },
  offline_coupon: {
    fill: 'gradientOfflineCouponButtonStart',
    gradient: 'OfflineCouponButton',
    label: 'light',
    shadow: 'soft',
  },
  discover: { gradient: 'DiscoverHighlightsSectionButton', label: 'light' },
  primary: { fill: 'fillPrimary', label: 'primary', dims: 'label' },
  /** Only the content shows. */
  transparent: { label: 'light' },
} satisfies Record<string, ButtonLook>;

export type ButtonVariant = keyof typeof buttonLooks;
