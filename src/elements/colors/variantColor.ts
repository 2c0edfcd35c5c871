import { type ColorToken, colors } from '../theme';

type Kind = 'text' | 'icon' | 'fill';

/** The tokens of a kind without their prefix: "brand" for `textBrand`. Tokens with another capital have no variant. */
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

/** The colour of a variant: "lightblue" is the token `textLightblue`. */
export const variantColor = <K extends Kind>(kind: K, variant: VariantOf<K>) => {
  const word: string = variant;
  const token = `${kind}${word.charAt(0).toUpperCase()}${word.slice(1)}`;
  return colors[token as ColorToken] as string;
};
