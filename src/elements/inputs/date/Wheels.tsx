import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../theme';
import { WHEEL_ROW, WHEEL_SIDES } from './WheelColumn';

/** Wheels side by side, over a band that marks the chosen row. */
export const Wheels = ({ children }: { children: ReactNode }) => (
  <View style={styles.wheels}>
    <View style={styles.chosen} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  chosen: {
    position: 'absolute',
    left: 16,
    right: 16,
    top: WHEEL_ROW * WHEEL_SIDES,
    height: WHEEL_ROW,
    borderRadius: 8,
    backgroundColor: colors.fillLightGray,
  },
});
