import { RefreshControl } from 'react-native';
import type { RefreshOptions } from './types';

/** The `refreshControl` prop of a list or scroll view. */
export const refreshControl = ({ refreshing, onRefresh, color, offset, enabled = true }: RefreshOptions) => (
  <RefreshControl
    refreshing={refreshing}
    onRefresh={onRefresh}
    colors={color ? [color] : undefined}
    progressViewOffset={offset}
    enabled={enabled}
  />
);
