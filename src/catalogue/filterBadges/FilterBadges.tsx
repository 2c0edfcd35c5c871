import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';

/** A horizontally scrolling row of chips. */
export const FilterBadges = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={[styles.row, style]}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  // Keeps the row as high as its chips, even if the page has more room.
  strip: { flexGrow: 0 },
  row: { gap: 5, paddingLeft: 14, paddingRight: 25 },
});
