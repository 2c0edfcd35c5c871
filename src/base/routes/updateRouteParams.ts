import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from './navigation';

type Route = { key?: string; name: string; params?: object; state?: State };
type State = NavigationState | PartialState<NavigationState>;

const routesIn = (state: State): { route: Route; stateKey?: string }[] =>
  state.routes.flatMap((route: Route) => [
    { route, stateKey: state.key },
    ...(route.state ? routesIn(route.state) : []),
  ]);

/** Sets parameters of open pages, in all navigators. `isMeant` selects the pages. */
export const updateRouteParams = (isMeant: (route: Route) => unknown, params: object) => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return;
  for (const { route, stateKey } of routesIn(root)) {
    if (!route.key || !isMeant(route)) continue;
    navigationRef.dispatch({ ...CommonActions.setParams(params), source: route.key, target: stateKey });
  }
};
