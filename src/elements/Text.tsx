import type { Ref } from 'react';
import { type StyleProp, Text as SystemText, type TextProps as SystemTextProps, type TextStyle } from 'react-native';
import { type TextVariant, variantColor } from './colors/variantColor';
import { fontStyles, type TextFont, type TextSize, type TextWeight } from './fontStyles';

/** On the phone a text ignores `pointerEvents` and takes every touch: put it into a view that has them. */
type Touchable = { pointerEvents?: undefined };

export type TextProps = Omit<SystemTextProps, 'style'> &
  Touchable & {
    style?: StyleProp<TextStyle & Touchable>;
    text?: string;
    size?: TextSize;
    weight?: TextWeight;
    font?: TextFont;
    /** A text colour: "brand" for `textBrand`. */
    variant?: TextVariant;
    /** Replaces the line height of the size. */
    lineHeight?: number;
    textAlign?: TextStyle['textAlign'];
    transform?: TextStyle['textTransform'];
    ref?: Ref<SystemText>;
  };

/** Keeps the Thai repetition sign on the line of its word. The text may be a number, if a service sent one. */
const keepTogether = (text: string) => String(text).replaceAll(' ๆ', '\u00a0ๆ');

export const Text = ({
  text,
  children,
  size = 'base',
  weight = 'regular',
  font = 'primary',
  variant = 'primary',
  lineHeight,
  textAlign = 'left',
  transform,
  allowFontScaling = false,
  style,
  ...rest
}: TextProps) => {
  const own: TextStyle = { color: variantColor('text', variant), textAlign };
  if (transform) own.textTransform = transform;
  if (lineHeight) own.lineHeight = lineHeight;

  return (
    <SystemText
      {...rest}
      allowFontScaling={allowFontScaling}
      style={[fontStyles[`font-${font}-${weight}`], fontStyles[`size-${size}`], own, style]}
    >
      {text ? keepTogether(text) : children}
    </SystemText>
  );
};
