import type { ViewStyle } from 'react-native';

/** By default a browser keeps the first visible text in place. */
const styles = {
  held: { overflowAnchor: 'auto' },
  loose: { overflowAnchor: 'none' },
};

export const keepScrollPosition = (isHeld: boolean) => ({ style: (isHeld ? styles.held : styles.loose) as ViewStyle });
