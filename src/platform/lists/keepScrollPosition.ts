import type { FlatListProps } from 'react-native';

type Held = Pick<FlatListProps<unknown>, 'maintainVisibleContentPosition' | 'removeClippedSubviews' | 'style'>;

/**
 * Props for an inverted list whose newest row may grow. With `isHeld`, what the user is reading stays in place, else the list
 * stays at its newest end. The system holds on to the edge of a row. That of the newest row doesn't move while it grows, so
 * the row before it is used. It has to be mounted, so rows out of sight aren't removed.
 */
export const keepScrollPosition = (isHeld: boolean): Held => ({
  maintainVisibleContentPosition: { minIndexForVisible: isHeld ? 1 : 0 },
  removeClippedSubviews: false,
});
