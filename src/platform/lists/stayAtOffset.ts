import type { ViewStyle } from 'react-native';

/** Style for a list that is sorted while it is scrolled: by default a browser follows the first visible item to its new place. */
export const stayAtOffset = { overflowAnchor: 'none' } as ViewStyle;
