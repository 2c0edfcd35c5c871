import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import type { IconName } from './iconNames';
import { useThemeColors } from './useThemeColors';
import { type FillVariant, findColor, type GlassToken, type IconVariant, tokenOf } from './variantColor';

export type CircleIconProps = {
  name: IconName;
  /** A word of the fill colours ("brand" is `fillBrand`), or the name of a glass colour. */
  variant?: FillVariant | GlassToken;
  buttonSize?: number;
  iconSize?: number;
  iconVariant?: IconVariant;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export const CircleIcon = ({
  name,
  variant = 'primary',
  buttonSize = 15,
  iconSize = 8,
  iconVariant,
  iconStyle,
  style,
}: CircleIconProps) => {
  const colors = useThemeColors();
  const backgroundColor = findColor(variant.includes('glass') ? variant : tokenOf('fill', variant), colors);
  return (
    <View style={[styles.circle, { width: buttonSize, height: buttonSize }, style, { backgroundColor }]}>
      <Icon name={name} size={iconSize} variant={iconVariant} style={iconStyle} />
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { borderRadius: 50, alignItems: 'center', justifyContent: 'center' },
});
