import { memo, type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, SectionList, StyleSheet, View } from 'react-native';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import type { InfiniteListProps } from '@/elements/lists/infiniteListProps';
import { listFooterProps } from '@/elements/lists/listFooterProps';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { SheetGradient } from '@/elements/windows/SheetGradient';
import { stayAtOffset } from '@/platform/lists/stayAtOffset';
import { SingleBannerCarousel } from './banners/SingleBannerCarousel';

const BANNER_INTERVAL = 5;

export type StickyBarListRef = {
  /** Scrolls the header out of sight. Returns `false` if it already was. */
  pinBar: () => boolean;
  /** Scrolls the first card to just below the bar. */
  showFirst: () => void;
  scrollTo: (offset: number) => void;
};

export type StickyBarListProps<Item> = InfiniteListProps & {
  data: Item[];
  /** The first page of results is loading. */
  isLoading?: boolean;
  /** Scrolls away with the list. */
  HeaderComponent?: ReactElement;
  /** Sticks to the top once it has scrolled there. */
  StickyElementComponent?: ReactElement;
  /** Between the bar and the first card. */
  ListHeaderComponent?: ReactElement;
  /** One banner is drawn after every fifth card, as long as there are any. */
  bannersData?: BannerSchema[];
  /** The search text, for the message when nothing is found. */
  textParam?: string;
  scrollListRef?: Ref<StickyBarListRef>;
  /** "primary" draws the list on a sheet of its own, "secondary" directly on the page. */
  variant?: 'primary' | 'secondary';
};

type Props<Item> = StickyBarListProps<Item> & {
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
};

type CardProps<Item> = Pick<Props<Item>, 'renderItem'> & { item: Item };

/** Memoized, as the list renders all its rows again whenever scrolling adds a few. */
const Card = memo(<Item,>({ item, renderItem }: CardProps<Item>) => (
  <OptionalPart resetKey={item}>{renderItem(item)}</OptionalPart>
)) as <Item>(props: CardProps<Item>) => ReactElement;

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** The list of a whole page: its header scrolls away, the filter bar sticks to the top. */
export const StickyBarList = <Item,>({
  data,
  isLoading = false,
  isRefetching = false,
  HeaderComponent,
  StickyElementComponent,
  ListHeaderComponent,
  bannersData = [],
  onEndReached,
  onRetryNext,
  onRetryAll,
  textParam,
  scrollListRef,
  variant = 'primary',
  keyOf,
  renderItem,
}: Props<Item>) => {
  const { paddingBottom } = useBottomPadding();
  const list = useRef<SectionList<Item>>(null);
  const scrolled = useRef(0);
  const [height, setHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);

  const top = HeaderComponent ? headerHeight : 0;
  const scrollTo = (y: number) => list.current?.getScrollResponder()?.scrollTo({ y, animated: true });
  const showFirst = () => scrollTo(top);
  useImperativeHandle(scrollListRef, () => ({
    scrollTo,
    showFirst,
    pinBar: () => {
      const isInSight = Math.round(scrolled.current) < Math.round(top);
      if (isInSight) showFirst();
      return isInSight;
    },
  }));

  if (isLoading) return <VerticalFlatListLoader />;

  const footer = listFooterProps({ isRefetching, onRetryNext });
  const isSheet = variant === 'primary';
  return (
    <View style={[styles.fill, isSheet && styles.sheet]}>
      {isSheet && <SheetGradient style={styles.sheet} />}
      <SectionList
        ref={list}
        keyboardShouldPersistTaps="handled"
        sections={[{ data }]}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => {
          const place = (index + 1) / BANNER_INTERVAL;
          const banner = Number.isInteger(place) ? bannersData[place - 1] : undefined;
          return (
            <View style={!isSheet && styles.background}>
              {index === 0 && ListHeaderComponent}
              <Card item={item} renderItem={renderItem} />
              {banner && <SingleBannerCarousel data={[banner]} style={styles.banner} />}
            </View>
          );
        }}
        ListHeaderComponent={
          HeaderComponent && <View onLayout={(event) => setHeaderHeight(heightOf(event))}>{HeaderComponent}</View>
        }
        // Cards are slow to render: first a screenful, then one at a time, so that touches are never delayed.
        initialNumToRender={4}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={16}
        windowSize={7}
        renderSectionHeader={() => StickyElementComponent ?? null}
        stickySectionHeadersEnabled
        ListFooterComponent={
          (onRetryAll && <NotLoaded onRetry={onRetryAll} />) ||
          (data.length === 0 && <NoContentPlaceholder useChatWithAdmin notFoundText={textParam} />) ||
          footer.ListFooterComponent
        }
        ListFooterComponentStyle={[styles.rest, { paddingBottom }, !isSheet && styles.background]}
        onEndReached={onEndReached}
        onEndReachedThreshold={footer.onEndReachedThreshold}
        onScroll={({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={16}
        onLayout={(event) => setHeight(heightOf(event))}
        showsVerticalScrollIndicator={false}
        style={[stayAtOffset, isSheet && styles.top]}
        // Lets the bar scroll to the top even when there are few cards.
        contentContainerStyle={{ minHeight: height + top }}
      />
      {isRefetching && !onRetryNext && <AbsoluteLoader style={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sheet: { ...roundTop(12), backgroundColor: colors.fillLight, ...softShadow(8) },
  top: roundTop(16),
  background: { backgroundColor: colors.fillPrimary },
  banner: { marginTop: 8, backgroundColor: colors.fillLight },
  rest: { flexGrow: 1 },
  loader: { bottom: 60 },
});
