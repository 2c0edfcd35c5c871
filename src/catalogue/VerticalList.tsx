import type { ReactElement, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { Dispensable } from '@/elements/Dispensable';
import { listFoot } from '@/elements/lists/listFoot';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { LightTheme } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { VerticalFlatListLoader } from '@/elements/VerticalFlatListLoader';

export type VerticalListProps<Item> = {
  data: Item[];
  /** The first page is on its way. */
  isLoading?: boolean;
  /** Another page, or all of them once more. */
  isRefetching?: boolean;
  /** Stand above and below the list, and don't scroll with it. */
  HeaderComponent?: ReactElement;
  FooterComponent?: ReactElement;
  onEndReached?: () => void;
  /** The next page didn't come. */
  onRetryNext?: () => void;
  onRefresh?: () => void;
  scrollListRef?: Ref<FlatList<Item>>;
  /** "secondary" has the page's colour behind its cards. */
  variant?: 'primary' | 'secondary';
  /** Room below the last card. */
  useListOffset?: boolean;
  /** False: all cards at once, for a page that scrolls by itself. */
  useFlatList?: boolean;
};

type Props<Item> = VerticalListProps<Item> & {
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
};

/** What the shop's listings have in common. */
export const VerticalList = <Item,>({
  data,
  isLoading = false,
  isRefetching = false,
  HeaderComponent,
  FooterComponent,
  onEndReached,
  onRetryNext,
  onRefresh,
  scrollListRef,
  variant = 'primary',
  useListOffset = true,
  useFlatList = true,
  keyOf,
  renderItem,
}: Props<Item>) => {
  const padding = useBottomPadding();
  const offset = useListOffset && padding;
  if (isLoading) return <VerticalFlatListLoader variant="transparent" />;
  const ground = variant === 'secondary' && data.length > 0 && styles.ground;
  return (
    <View style={[useFlatList && styles.fill, ground]}>
      {HeaderComponent}
      {useFlatList ? (
        <FlatList
          ref={scrollListRef}
          data={data}
          keyExtractor={keyOf}
          renderItem={({ item }) => <Dispensable about={item}>{renderItem(item)}</Dispensable>}
          ListEmptyComponent={<NoContentPlaceholder variant="transparent" onPress={onRefresh} />}
          onEndReached={onEndReached}
          {...listFoot({ isRefetching, onRetryNext })}
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={offset}
        />
      ) : (
        <View style={offset}>
          {data.map((item) => (
            <View key={keyOf(item)}>
              <Dispensable about={item}>{renderItem(item)}</Dispensable>
            </View>
          ))}
        </View>
      )}
      {FooterComponent}
      {isRefetching && !onRetryNext && <AbsoluteLoader style={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { backgroundColor: LightTheme.colors.fillPrimary },
  loader: { bottom: 60 },
});
