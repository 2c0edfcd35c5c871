import type { ColorToken, ThemeColors } from './theme';

/** A theme as components take it: any part of the palette. */
export type ThemeLike = { colors: Partial<ThemeColors> };

type Kind = 'text' | 'icon' | 'fill';

/** The words that `tokenOf` leads to a colour of this kind. Tokens with a capital inside have none. */
type VariantOf<K extends Kind> = {
  [Token in ColorToken]: Token extends `${K}${infer Word}`
    ? Word extends Capitalize<Lowercase<Word>>
      ? Lowercase<Word>
      : never
    : never;
}[ColorToken];

export type TextVariant = VariantOf<'text'>;
export type IconVariant = VariantOf<'icon'>;
export type FillVariant = VariantOf<'fill'>;
export type GlassToken = Extract<ColorToken, `glass${string}`>;

/** "lightblue" names the token "textLightblue": only the first letter is a capital. */
export const tokenOf = (kind: Kind, variant: string) =>
  kind + variant.charAt(0).toUpperCase() + variant.slice(1).toLowerCase();

/** The first palette that has the token gives its colour. */
export const findColor = (token: string, ...palettes: (Partial<ThemeColors> | undefined)[]) => {
  for (const palette of palettes) {
    const color: unknown = palette?.[token as keyof ThemeColors];
    if (typeof color === 'string') return color;
  }
  return undefined;
};
