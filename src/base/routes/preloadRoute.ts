import { reportError } from '@/platform/errorReports/reportError';
import type { RouteName } from './RootRoutes';

type Loaders = Partial<Record<RouteName, () => Promise<unknown>>>;

let loaders: Loaders = {};

/** Called by the root stack with the functions that load each route's code. */
export const setRouteLoaders = (given: Loaders) => {
  loaders = given;
};

/**
 * Starts to load a route's code. Call it when the user touches the button, to open the page faster. If loading fails, the screen
 * offers a retry.
 */
export const preloadRoute = (route: RouteName) => {
  loaders[route]?.().catch(reportError);
};
