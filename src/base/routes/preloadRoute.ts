import { reportError } from '@/platform/errorReports/reportError';
import type { RouteName } from './RootRoutes';

type Loaders = Partial<Record<RouteName, () => Promise<unknown>>>;

let loaders: Loaders = {};

/** The root stack says how each route's code is fetched. */
export const setRouteLoaders = (given: Loaders) => {
  loaders = given;
};

/**
 * For a press that leads to another feature: its code is on the way when the finger lifts. The screen itself offers the
 * retry.
 */
export const preloadRoute = (route: RouteName) => {
  loaders[route]?.().catch(reportError);
};
