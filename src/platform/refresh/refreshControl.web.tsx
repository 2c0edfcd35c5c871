import { PullToRefresh } from './PullToRefresh';
import type { RefreshOptions } from './types';

/** The `refreshControl` prop of a list or scroll view. */
export const refreshControl = (options: RefreshOptions) => <PullToRefresh {...options} />;
