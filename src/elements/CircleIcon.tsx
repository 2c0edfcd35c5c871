import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type FillVariant, type IconVariant, variantColor } from './colors/variantColor';
import { Icon } from './Icon';
import type { IconName } from './iconNames';
import { type ColorToken, colors } from './theme';

type Veil = Extract<ColorToken, `glass${string}`>;

const isVeil = (variant: string): variant is Veil => variant.startsWith('glass');

export type CircleIconProps = {
  name: IconName;
  /** A fill colour ("brand" for `fillBrand`), or the full name of a `glass…` colour. */
  variant?: FillVariant | Veil;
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
  const backgroundColor = isVeil(variant) ? colors[variant] : variantColor('fill', variant);
  return (
    <View style={[styles.circle, { width: buttonSize, height: buttonSize }, style, { backgroundColor }]}>
      <Icon name={name} size={iconSize} variant={iconVariant} style={iconStyle} />
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { borderRadius: 50, alignItems: 'center', justifyContent: 'center' },
});
