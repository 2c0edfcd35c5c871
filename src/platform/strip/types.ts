import type { ReactElement, Ref } from 'react';

export type SnapStripRef = { scrollToIndex: (index: number) => void };

export type SnapStripProps<Item> = {
  data: Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** Distance from the start of one card to the next. */
  interval: number;
  /** Space before the first card and after the last. */
  padding?: number;
  /** Called with the card where the strip has stopped after a swipe. */
  onSwipe: (index: number) => void;
  ref?: Ref<SnapStripRef>;
};
