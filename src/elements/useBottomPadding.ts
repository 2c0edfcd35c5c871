import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Room below the last row of a scroll screen. */
export const useBottomPadding = () => {
  const { bottom } = useSafeAreaInsets();
  return { paddingBottom: 50 + bottom };
};
