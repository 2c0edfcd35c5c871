import { PullToRefresh } from './PullToRefresh';
import type { RefreshOptions } from './types';

/** For the `refreshControl` of a list or scroll view. */
export const refreshControl = (options: RefreshOptions) => <PullToRefresh {...options} />;
