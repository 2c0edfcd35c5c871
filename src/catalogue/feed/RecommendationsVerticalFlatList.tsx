import type { ReactElement } from 'react';
import { type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import type { ProfileRecommendationsSchema } from '@/api/home/feedSchemas';
import { itemsOf } from '@/api/itemsOf';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import type { InfiniteListProps } from '@/elements/lists/infiniteListProps';
import { listFooterProps } from '@/elements/lists/listFooterProps';
import { PlainList } from '@/elements/lists/PlainList';
import { OptionalPart } from '@/elements/OptionalPart';
import { RecommendationProductCard } from './RecommendationProductCard';

type Page = { data?: ProfileRecommendationsSchema };

const isPackage = (item: NonNullable<ProfileRecommendationsSchema>[number]): item is ProductsDataSchema =>
  item.type === 'package' && Boolean(item.attributes);

type Props = Omit<InfiniteListProps, 'onRetryAll'> & {
  pages: Page[] | undefined;
  /** In lengths of the visible list, as in `FlatList`. */
  onEndReachedThreshold?: number;
  ListHeaderComponent?: ReactElement;
  refreshControl?: FlatListProps<ProductsDataSchema>['refreshControl'];
  styleColumnWrapper?: StyleProp<ViewStyle>;
  styleList?: StyleProp<ViewStyle>;
};

/** Rendering one row takes a slow phone a whole frame: more at once would make scrolling stutter. */
const IN_SMALL_STEPS = {
  initialNumToRender: 2,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 30,
  windowSize: 5,
};

/** An endless two-column feed of packages; other items are left out. Two pages may contain the same package. */
export const RecommendationsVerticalFlatList = ({
  pages,
  isRefetching = false,
  onRetryNext,
  onEndReachedThreshold,
  styleColumnWrapper,
  styleList,
  ...list
}: Props) => {
  const data = itemsOf(pages).filter(isPackage);
  return (
    <View style={styles.feed}>
      <PlainList
        {...list}
        {...listFooterProps({ isRefetching, onRetryNext, onEndReachedThreshold })}
        data={data}
        numColumns={2}
        {...IN_SMALL_STEPS}
        showsVerticalScrollIndicator={false}
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item, index }) => (
          <>
            <View style={styles.cell}>
              <OptionalPart resetKey={item}>
                <RecommendationProductCard item={item} />
              </OptionalPart>
            </View>
            {index === data.length - 1 && index % 2 === 0 && <View style={styles.cell} />}
          </>
        )}
        columnWrapperStyle={[styles.row, styleColumnWrapper]}
        contentContainerStyle={styleList}
      />
      {isRefetching && !onRetryNext && <AbsoluteLoader style={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  feed: { flex: 1 },
  row: { gap: 7, paddingHorizontal: 16 },
  cell: { flex: 1, marginBottom: 8 },
  loader: { bottom: 40 },
});
