import { useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { refreshControl } from '@/platform/refresh/refreshControl';

/** The `refreshControl` of a list or scroll view. Pulling down calls `refresh`. */
export const usePullToRefresh = (refresh: () => unknown) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    try {
      await refresh();
    } catch (error) {
      reportError(error);
    }
    setRefreshing(false);
  };
  return refreshControl({ refreshing, onRefresh });
};
