import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  BRANCHES_FILTERS_MAP_GRADIENT_HEIGHT,
  PRODUCTS_FILTERS_MAP_GRADIENT_HEIGHT,
} from '@/catalogue/filters/filterHeights';
import { LinearGradient } from '@/elements/LinearGradient';
import { colors } from '@/elements/theme';

type Props = {
  children: ReactNode;
  tab?: 'product' | 'branch';
  styleGradient?: StyleProp<ViewStyle>;
};

/** Holds a listing's map. The map's top fades out below the filter bar. */
export const MapContainer = ({ children, tab = 'product', styleGradient }: Props) => {
  const isProduct = tab === 'product';
  const height = (isProduct ? PRODUCTS_FILTERS_MAP_GRADIENT_HEIGHT : BRANCHES_FILTERS_MAP_GRADIENT_HEIGHT) + 5;
  return (
    <View style={styles.area}>
      <LinearGradient
        colors={[colors.fillPrimary, colors.fillLight, colors.gradientLight]}
        locations={[0.05, isProduct ? 0.8 : 0.45, 1]}
        pointerEvents="none"
        style={[styles.fade, { height }, styleGradient]}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flexGrow: 1, zIndex: 0 },
  fade: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
});
