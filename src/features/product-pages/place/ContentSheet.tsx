import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEVICE_HEIGHT } from '@/base/config';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { SheetGradient } from '@/elements/windows/SheetGradient';

/** The lower part of a page. At least as high as the screen, so that even a single card can be scrolled up to the header. */
export const ContentSheet = ({ children }: { children: ReactNode }) => (
  <View style={[styles.sheet, useBottomPadding()]}>
    <SheetGradient style={styles.round} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  round: roundTop(16),
  sheet: { minHeight: DEVICE_HEIGHT, ...roundTop(16), backgroundColor: colors.fillLight },
});
