import type { ReactElement, Ref } from 'react';
import { View } from 'react-native';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import type { InfiniteListProps } from '@/elements/lists/infiniteListProps';
import { listFooterProps } from '@/elements/lists/listFooterProps';
import { PlainList } from '@/elements/lists/PlainList';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { useBottomPadding } from '@/elements/useBottomPadding';

type Props<Item> = InfiniteListProps & {
  data: Item[];
  /** The first page of results is loading. */
  isLoading?: boolean;
  /** Above the list; doesn't scroll with it. */
  HeaderComponent?: ReactElement;
  onRefresh?: () => void;
  scrollListRef?: Ref<PlainList<Item>>;
  /** Adds padding below the last card. */
  useListOffset?: boolean;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
};

/** The list behind the shop's listings, with its loading, empty and error states. */
export const VerticalList = <Item,>({
  data,
  isLoading = false,
  isRefetching = false,
  HeaderComponent,
  onEndReached,
  onRetryNext,
  onRetryAll,
  onRefresh,
  scrollListRef,
  useListOffset = true,
  keyOf,
  renderItem,
}: Props<Item>) => {
  const padding = useBottomPadding();
  if (isLoading) return <VerticalFlatListLoader variant="transparent" />;
  return (
    <View style={{ flex: 1 }}>
      {HeaderComponent}
      <PlainList
        ref={scrollListRef}
        data={data}
        keyExtractor={keyOf}
        renderItem={({ item }) => <OptionalPart resetKey={item}>{renderItem(item)}</OptionalPart>}
        ListEmptyComponent={
          onRetryAll ? <NotLoaded onRetry={onRetryAll} /> : <NoContentPlaceholder onPress={onRefresh} />
        }
        onEndReached={onEndReached}
        {...listFooterProps({ isRefetching, onRetryNext })}
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={useListOffset && padding}
      />
      {isRefetching && !onRetryNext && <AbsoluteLoader style={{ bottom: 60 }} />}
    </View>
  );
};
