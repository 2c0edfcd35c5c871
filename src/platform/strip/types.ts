import type { ReactElement, Ref } from 'react';

export type SnapStripRef = { scrollToIndex: (index: number) => void };

export type SnapStripProps<Item> = {
  data: Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** From one card's beginning to the next one's. */
  interval: number;
  /** The strip has come to rest at a card after a finger moved it. */
  onSwipe: (index: number) => void;
  ref?: Ref<SnapStripRef>;
};
