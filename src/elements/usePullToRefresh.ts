import { useState } from 'react';
import { refreshControl } from '@/platform/refresh/refreshControl';

/** The `refreshControl` of a list or scroll view that reads its content again when it is pulled down. */
export const usePullToRefresh = (read: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await read();
    setRefreshing(false);
  };
  return refreshControl({ refreshing, onRefresh });
};
