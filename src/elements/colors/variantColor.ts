import { type ColorToken, colors } from '../theme';

type Kind = 'text' | 'icon' | 'fill';

/** The words that `variantColor` leads to a colour of this kind. Tokens with a capital inside have none. */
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

/** "lightblue" names the token "textLightblue": only the first letter is a capital. */
export const variantColor = <K extends Kind>(kind: K, variant: VariantOf<K>) => {
  const word: string = variant;
  const token = `${kind}${word.charAt(0).toUpperCase()}${word.slice(1)}`;
  return colors[token as ColorToken] as string;
};
