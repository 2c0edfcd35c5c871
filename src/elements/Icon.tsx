import type { LucideProps } from 'lucide-react-native';
import type { ComponentType, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { iconDrawings } from './iconDrawings';
import type { IconName } from './iconNames';
import { useThemeColors } from './useThemeColors';
import { findColor, type ThemeLike, tokenOf } from './variantColor';

export type IconProps = Omit<LucideProps, 'ref' | 'name' | 'style' | 'color'> & {
  name: IconName;
  size?: number;
  /** A word of the icon colours: "brand" is `iconBrand`. */
  variant?: string;
  color?: string;
  theme?: ThemeLike;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Reaches the view around the drawing, to measure it. */
  ref?: Ref<View>;
};

export const Icon = ({
  name,
  size = 20,
  variant = 'primary',
  color,
  theme,
  containerStyle,
  pointerEvents,
  ref,
  ...rest
}: IconProps) => {
  const colors = useThemeColors();
  const Drawing: ComponentType<LucideProps> | undefined = iconDrawings[name];
  if (!Drawing) return null;

  const drawn = { ...rest, size, color: color ?? findColor(tokenOf('icon', variant), theme?.colors, colors) };
  if (!ref && !containerStyle) return <Drawing {...drawn} pointerEvents={pointerEvents} />;
  return (
    <View ref={ref} collapsable={false} style={containerStyle} pointerEvents={pointerEvents}>
      <Drawing {...drawn} />
    </View>
  );
};
