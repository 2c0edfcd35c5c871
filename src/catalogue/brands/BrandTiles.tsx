import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';
import { BRANDS_PER_ROW, brandRows } from './brandRows';

type Props<Brand> = {
  brands: Brand[];
  maxRows: number;
  gap: number;
  inset: number;
  renderBrand: (brand: Brand) => ReactNode;
};

/** Brand tiles, four to a row. More than fit into `maxRows` make the rows longer: then they scroll sideways. */
export const BrandTiles = <Brand extends { id: string }>({
  brands,
  maxRows,
  gap,
  inset,
  renderBrand,
}: Props<Brand>) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    scrollEnabled={brands.length > maxRows * BRANDS_PER_ROW}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ flexDirection: 'column', gap, paddingHorizontal: inset }}
  >
    {brandRows(brands, maxRows).map((row) => (
      <View key={row[0]?.id} style={{ flexDirection: 'row', gap }}>
        {row.map(renderBrand)}
      </View>
    ))}
  </ScrollView>
);
