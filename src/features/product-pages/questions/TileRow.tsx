/*
 * Lays out all items at once in a horizontal scroll view, without recycling, each in a box of the
 * given width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';

type Props<Item> = {
  data: Item[];
  width: number;
  gap: number;
  renderItem: (item: Item) => ReactNode;
};

/** Tiles side by side, with the next one partly visible. */
export const TileRow = <Item extends { id: string }>({ data, width, gap, renderItem }: Props<Item>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.row, { gap }]}>
    {data.map((item) => (
      <View key={item.id} style={{ width }}>
        {renderItem(item)}
      </View>
    ))}
  </ScrollView>
);

/**
 * Belongs to the content, so it scrolls away with the tiles instead of narrowing the row.
 */
const styles = StyleSheet.create({ row: { paddingHorizontal: 12 } });
