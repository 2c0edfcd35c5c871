import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { Dispensable } from '@/elements/Dispensable';
import { listFoot } from '@/elements/lists/listFoot';
import { type FeedItem, RecommendationItem } from './RecommendationItem';

type Props = {
  data: FeedItem[];
  /** False stops every card's ticker. */
  autoPlay?: boolean;
  isRefetching?: boolean;
  onEndReached?: () => void;
  /** The next page didn't come. */
  onRetryNext?: () => void;
  /** In lengths of the visible part. */
  onEndReachedThreshold?: number;
  ListHeaderComponent?: ReactElement;
  refreshControl?: FlatListProps<FeedItem>['refreshControl'];
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  styleColumnWrapper?: StyleProp<ViewStyle>;
  styleList?: StyleProp<ViewStyle>;
};

/** Drawing one row takes a slow phone the time of a frame; more rows would hold up the finger that scrolls. */
const IN_SMALL_STEPS = {
  initialNumToRender: 2,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 30,
  windowSize: 5,
};

/** An endless feed of packages in two columns. Two pages may carry the same package. */
export const RecommendationsVerticalFlatList = ({
  data,
  autoPlay,
  isRefetching = false,
  onRetryNext,
  onEndReachedThreshold,
  scrollEnabled = false,
  style,
  styleColumnWrapper,
  styleList,
  ...list
}: Props) => (
  <View style={[styles.feed, style]}>
    <FlatList
      {...list}
      {...listFoot({ isRefetching, onRetryNext, onEndReachedThreshold })}
      data={data}
      numColumns={2}
      {...IN_SMALL_STEPS}
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={false}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={({ item, index }) => (
        <>
          <View style={styles.cell}>
            <Dispensable about={item}>
              <RecommendationItem item={item} autoPlay={autoPlay} />
            </Dispensable>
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

const styles = StyleSheet.create({
  feed: { flex: 1 },
  row: { gap: 7, paddingHorizontal: 16 },
  cell: { flex: 1, marginBottom: 8 },
  loader: { bottom: 40 },
});
