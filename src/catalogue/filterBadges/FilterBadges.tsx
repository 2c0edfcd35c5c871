import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';

/** Chips in one row that scrolls sideways. */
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
  // As high as its chips, also where the page has room to fill.
  strip: { flexGrow: 0 },
  row: { gap: 5, paddingLeft: 14, paddingRight: 25 },
});
