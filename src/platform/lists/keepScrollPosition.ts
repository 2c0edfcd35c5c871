import type { FlatListProps } from 'react-native';

type Held = Pick<FlatListProps<unknown>, 'maintainVisibleContentPosition' | 'removeClippedSubviews' | 'style'>;

/**
 * For an inverted list, whose newest row may grow: `isHeld`, what is being read stays where it is; else the list stays at
 * its newest end. The system holds on to the edge of a row. That of the newest one stands still while it grows, so the
 * one before it is taken, which has to be there: rows out of sight aren't taken out.
 */
export const keepScrollPosition = (isHeld: boolean): Held => ({
  maintainVisibleContentPosition: { minIndexForVisible: isHeld ? 1 : 0 },
  removeClippedSubviews: false,
});
