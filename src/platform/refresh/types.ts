import type { ColorValue } from 'react-native';

export type RefreshOptions = {
  refreshing: boolean;
  onRefresh: () => void;
  /** Colour of the spinner. */
  color?: ColorValue;
  /** Distance of the spinner from the list's top. */
  offset?: number;
  enabled?: boolean;
};
