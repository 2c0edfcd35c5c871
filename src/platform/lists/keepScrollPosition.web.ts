import type { ViewStyle } from 'react-native';

/** A browser holds on to the first words that it finds in view, unless it is told not to. */
const styles = {
  held: { overflowAnchor: 'auto' },
  loose: { overflowAnchor: 'none' },
};

export const keepScrollPosition = (isHeld: boolean) => ({ style: (isHeld ? styles.held : styles.loose) as ViewStyle });
