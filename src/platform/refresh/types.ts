import type { ColorValue } from 'react-native';

export type RefreshOptions = {
  refreshing: boolean;
  onRefresh: () => void;
  /** Of the turning circle. */
  color?: ColorValue;
  /** How far below the list's top it stands. */
  offset?: number;
  enabled?: boolean;
};
