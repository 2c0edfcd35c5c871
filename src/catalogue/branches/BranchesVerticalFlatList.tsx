import { type ComponentProps, memo, type ReactElement, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import type { InfiniteListProps } from '@/elements/lists/infiniteListProps';
import { listFooterProps } from '@/elements/lists/listFooterProps';
import { PlainList } from '@/elements/lists/PlainList';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { OptionalPart } from '@/elements/OptionalPart';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import { SheetGradient } from '@/elements/windows/SheetGradient';
import { BranchCard } from './BranchCard';
import { BranchCardSelection } from './BranchCardSelection';

type Props = InfiniteListProps & {
  data?: BranchDataItemSchema[];
  /** "primary" draws the list on a card, anything else directly on the page. */
  variant?: string;
  isLoading?: boolean;
  /** Covers the list and blocks touches. */
  isDisabled?: boolean;
  HeaderComponent?: ReactElement;
  /** Scrolls with the rows, then sticks to the top. */
  ListHeaderComponent?: ReactElement;
  scrollListRef?: Ref<PlainList<BranchDataItemSchema>>;
  /** The search text, for the message when nothing is found. */
  textParam?: string;
  /** Makes the rows radio options. Without it a press opens the branch's page. */
  onSelectBranch?: (branch: { id: number }) => void;
  selectedBranchId?: number;
  /** Shows on each row whether it is selected. */
  hasMarks?: boolean;
  imageSize?: number;
  /** Adds padding for the system's navigation bar below the last row. */
  useListOffset?: boolean;
};

/** Memoized, as the list renders all its rows again whenever scrolling adds a few. */
const Card = memo((props: ComponentProps<typeof BranchCard>) => (
  <OptionalPart resetKey={props.branch}>
    <BranchCard {...props} />
  </OptionalPart>
));

export const BranchesVerticalFlatList = ({
  data = [],
  variant = 'primary',
  isLoading = false,
  isRefetching = false,
  isDisabled = false,
  HeaderComponent,
  ListHeaderComponent,
  scrollListRef,
  onEndReached,
  onRetryNext,
  onRetryAll,
  textParam,
  onSelectBranch,
  selectedBranchId,
  hasMarks = true,
  imageSize,
  useListOffset = true,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const isCard = variant === 'primary';
  const offset = useListOffset && { paddingBottom: bottom };
  if (isLoading) return <VerticalFlatListLoader variant={isCard ? 'light' : 'transparent'} />;

  return (
    <View style={[styles.container, isCard && styles.card]}>
      {isCard && <SheetGradient style={styles.top} />}
      {HeaderComponent}
      {onRetryAll && <NotLoaded onRetry={onRetryAll} />}
      {data.length > 0 && (
        <PlainList
          ref={scrollListRef}
          data={data}
          extraData={selectedBranchId}
          keyExtractor={({ id }) => id}
          renderItem={({ item: { id, attributes }, index }) =>
            onSelectBranch ? (
              <BranchCardSelection
                id={Number(id)}
                branch={attributes}
                index={index}
                imageSize={imageSize}
                isSelected={Number(id) === selectedBranchId}
                hasMark={hasMarks}
                onSelect={onSelectBranch}
              />
            ) : (
              <Card id={Number(id)} branch={attributes} index={index} />
            )
          }
          // Renders one row at a time, so that touches are never delayed.
          initialNumToRender={6}
          maxToRenderPerBatch={1}
          windowSize={9}
          ListHeaderComponent={ListHeaderComponent}
          stickyHeaderIndices={ListHeaderComponent && [0]}
          onEndReached={onEndReached}
          {...listFooterProps({ isRefetching, onRetryNext, onEndReachedThreshold: 0.5 })}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={offset}
        />
      )}
      {data.length === 0 && !onRetryAll && (
        <NoContentPlaceholder useChatWithAdmin notFoundText={textParam} style={offset} />
      )}
      {isRefetching && !onRetryNext && <AbsoluteLoader style={styles.loader} />}
      {isDisabled && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1, zIndex: 1 },
  card: { borderRadius: 12, backgroundColor: colors.fillPrimary, ...softShadow(8) },
  top: roundTop(12),
  list: { flex: 1 },
  loader: { bottom: 60 },
  cover: { zIndex: 5, backgroundColor: colors.glassLight },
});
