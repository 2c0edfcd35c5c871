/*
 * Shows cards in a horizontal list where each takes up one interval, so that an index times the
 * interval is its scroll offset. The flag isSwiped tells the user's swipes from scrolling by code:
 * a drag sets it, and only then does the end of the movement call onSwipe.
 */
import { useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { SnapStripProps } from './types';

/** A horizontal row of cards that snaps to one of them. */
export const SnapStrip = <Item,>({
  data,
  keyOf,
  renderItem,
  interval,
  padding = 0,
  onSwipe,
  ref,
}: SnapStripProps<Item>) => {
  const list = useRef<FlatList<Item>>(null);
  const isSwiped = useRef(false);
  // Without dependencies the handle is renewed at each render, so it uses the current interval.
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      // Cleared so that a scroll by code that cuts a swipe short isn't reported as one.
      isSwiped.current = false;
      list.current?.scrollToOffset({ offset: index * interval, animated: true });
    },
  }));
  return (
    <FlatList
      ref={list}
      horizontal
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderItem(item)}
      // Needed to scroll to cards that aren't rendered yet.
      getItemLayout={(_, index) => ({ index, offset: index * interval, length: interval })}
      snapToInterval={interval}
      decelerationRate={0.99}
      disableIntervalMomentum
      nestedScrollEnabled
      scrollEnabled={data.length > 1}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.cards, { paddingHorizontal: padding }]}
      onScrollBeginDrag={() => {
        isSwiped.current = true;
      }}
      onMomentumScrollEnd={({ nativeEvent }) => {
        // Rounded because the list may rest slightly off a card: at an interval of 120, an offset
        // of 239.6 is card 2.
        if (isSwiped.current) onSwipe(Math.round(nativeEvent.contentOffset.x / interval));
        isSwiped.current = false;
      }}
    />
  );
};

const styles = StyleSheet.create({ cards: { alignItems: 'flex-end' } });
