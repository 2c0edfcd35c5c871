import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LinearGradient } from '../LinearGradient';
import { colors } from '../theme';

/** The background of a large sheet. */
export const SheetGradient = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LinearGradient
    colors={[colors.gradientPrimaryStart, colors.gradientPrimaryEnd]}
    locations={[0.011, 0.889]}
    pointerEvents="none"
    style={[StyleSheet.absoluteFill, style]}
  />
);
