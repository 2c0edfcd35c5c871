import type { Ref } from 'react';
import { Text as SystemText, type TextProps as SystemTextProps, type TextStyle } from 'react-native';
import { fontStyles, type TextFont, type TextSize, type TextWeight } from './fontStyles';
import { useThemeColors } from './useThemeColors';
import { findColor, type TextVariant, type ThemeLike, tokenOf } from './variantColor';

export type TextProps = SystemTextProps & {
  text?: string;
  size?: TextSize;
  weight?: TextWeight;
  font?: TextFont;
  /** A word of the text colours: "brand" is `textBrand`. */
  variant?: TextVariant;
  theme?: ThemeLike;
  lineHeight?: number | 'none';
  textAlign?: TextStyle['textAlign'];
  transform?: TextStyle['textTransform'];
  ref?: Ref<SystemText>;
};

const FALLBACK = '#16191A';

/** Outside the navigation container there is no theme to read. */
const COLORS_WITHOUT_THEME = { textPrimary: FALLBACK, textSecondary: '#879399', textLight: '#ffffff' };

export const Text = ({
  text,
  children,
  size = 'base',
  weight = 'regular',
  font = 'primary',
  variant = 'primary',
  theme,
  lineHeight,
  textAlign = 'left',
  transform,
  allowFontScaling = false,
  style,
  ...rest
}: TextProps) => {
  const colors = useThemeColors() ?? COLORS_WITHOUT_THEME;
  const own: TextStyle = {
    color: findColor(tokenOf('text', variant), theme?.colors, colors) ?? FALLBACK,
    textAlign,
  };
  if (transform) own.textTransform = transform;
  if (typeof lineHeight === 'number') own.lineHeight = lineHeight;

  return (
    <SystemText
      {...rest}
      allowFontScaling={allowFontScaling}
      style={[fontStyles[`font-${font}-${weight}`], fontStyles[`size-${size}`], own, style]}
    >
      {text || children}
    </SystemText>
  );
};
