import type { ThemeColors } from './theme';

/** A theme as components take it: any part of the palette. */
export type ThemeLike = { colors: Partial<ThemeColors> };

/** "lightBlue" names the token "textLightblue": only the first letter is a capital. */
export const tokenOf = (kind: 'text' | 'icon' | 'fill', variant: string) =>
  kind + variant.charAt(0).toUpperCase() + variant.slice(1).toLowerCase();

/** The first palette that has the token gives its colour. */
export const findColor = (token: string, ...palettes: (Partial<ThemeColors> | undefined)[]) => {
  for (const palette of palettes) {
    const color: unknown = palette?.[token as keyof ThemeColors];
    if (typeof color === 'string') return color;
  }
  return undefined;
};
