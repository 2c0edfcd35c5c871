import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../theme';

export const RadioButtons = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View role="radiogroup" style={[styles.row, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.fillPrimary,
  },
});
