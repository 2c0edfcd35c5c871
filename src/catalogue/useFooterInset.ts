import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps a sheet's footer clear of the system's navigation bar. */
export const useFooterInset = () => ({ paddingBottom: Math.max(useSafeAreaInsets().bottom, 12) });
