import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LinearGradient } from './LinearGradient';
import { LightTheme } from './theme';

const { gradientPrimaryStart, gradientPrimaryEnd } = LightTheme.colors;

/** The ground of a large sheet, of all of its size. */
export const SheetGradient = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LinearGradient
    colors={[gradientPrimaryStart, gradientPrimaryEnd]}
    locations={[0.011, 0.889]}
    pointerEvents="none"
    style={[StyleSheet.absoluteFill, style]}
  />
);
