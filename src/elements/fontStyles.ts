import type { TextStyle } from 'react-native';
import { COUNTRY } from '@/base/country';
import { withEmoji } from '@/platform/fonts/withEmoji';
import { moderateScale } from './scaling';

const SIZES = {
  xxxss: [9, 12],
  xxss: [10, 14],
  xss: [11, 15.4],
  xs: [12, 16.8],
  sm: [13, 18.2],
  base: [14, 19.6],
  lg: [16.2, 22.4],
  xl: [18, 25.2],
  xxl: [20, 28],
  xxxl: [28, 39],
  '2xxl': [40, 56],
} as const;

const THAI_CUTS = {
  thin: 'Thin',
  'extra-light': 'ExtraLight',
  light: 'Light',
  regular: 'Regular',
  medium: 'Medium',
  semibold: 'SemiBold',
  bold: 'Bold',
  'extra-bold': 'ExtraBold',
  black: 'Black',
} as const;

const LATIN_CUTS = {
  thin: 'Extraleicht',
  'extra-light': 'Leicht',
  light: 'Buch',
  regular: 'Kraftig',
  medium: 'Halbfett',
  semibold: 'Dreiviertelfett',
  bold: 'Dreiviertelfett',
  'extra-bold': 'Fett',
  black: 'Extrafett',
} as const;

export type TextSize = keyof typeof SIZES;
export type TextWeight = keyof typeof THAI_CUTS;
export type TextFont = 'primary' | 'secondary';

const LATIN_FAMILIES = { primary: 'TestSohne', secondary: 'TestSohneBreit' };

/** The name under which a font file is registered, on the phone and in the browser. */
export const fontFamily = (weight: TextWeight, font: TextFont = 'primary') =>
  withEmoji(COUNTRY === 'th' ? `NotoSansThai-${THAI_CUTS[weight]}` : `${LATIN_FAMILIES[font]}-${LATIN_CUTS[weight]}`);

const table: Record<string, TextStyle> = {};
for (const [size, [fontSize, lineHeight]] of Object.entries(SIZES)) {
  table[`size-${size}`] = { fontSize: moderateScale(fontSize), lineHeight: moderateScale(lineHeight) };
}
for (const font of ['primary', 'secondary'] as const) {
  for (const weight of Object.keys(THAI_CUTS) as TextWeight[]) {
    table[`font-${font}-${weight}`] = { fontFamily: fontFamily(weight, font) };
  }
}

/** Styles by key, such as "size-base" or "font-primary-semibold". An unknown key leaves the phone's default. */
export const fontStyles: Readonly<Record<string, TextStyle>> = table;
