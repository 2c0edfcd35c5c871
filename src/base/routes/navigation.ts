import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import type { RootRoutes, RouteName } from './RootRoutes';

export const navigationRef = createNavigationContainerRef<RootRoutes>();

type Arguments<R extends RouteName> = undefined extends RootRoutes[R]
  ? [route: R, params?: RootRoutes[R]]
  : [route: R, params: RootRoutes[R]];

/**
 * Features open one another by these words. They speak to the root stack itself: some features have screens of their
 * own that are named like a root route.
 */
const toRoot = (action: NavigationAction) => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root) navigationRef.dispatch({ ...action, target: root.key });
};

/** The page in front takes the new parameters if it is of this kind; else a new page opens. */
export const openRoute = <R extends RouteName>(...[route, params]: Arguments<R>) =>
  toRoot(CommonActions.navigate(route, params));

/** Always a new page. */
export const pushRoute = <R extends RouteName>(...[route, params]: Arguments<R>) =>
  toRoot(StackActions.push(route, params));

/** Back to the page of this kind that is open already. */
export const returnTo = <R extends RouteName>(...[route, params]: Arguments<R>) =>
  toRoot(StackActions.popTo(route, params));

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

/** Home, with nothing else left open. */
export const goHome = () => toRoot(CommonActions.reset({ index: 0, routes: [{ name: 'tabs' }] }));

type State = NavigationState | PartialState<NavigationState>;

/** The routes that lead to a page, its own first. */
const wayTo = (key: string, state?: State): { state: State; source: string }[] => {
  for (const route of state?.routes ?? []) {
    const way = route.key === key ? [] : wayTo(key, route.state);
    if (state && route.key && (way.length > 0 || route.key === key)) return [...way, { state, source: route.key }];
  }
  return [];
};

/** Closes this very page, wherever it stands by now; home when it was the only one. A second call closes no other. */
export const closePage = (key: string) => {
  const way = wayTo(key, navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  const place = way.find(({ state }) => state.type === 'stack' && state.routes.length > 1);
  if (place) navigationRef.dispatch({ ...StackActions.pop(), source: place.source, target: place.state.key });
  else if (way.length > 0) goHome();
};

/** Whether the page with this route key is still there: people may leave while it waits for an answer. */
export const isPageOpen = (key: string) => wayTo(key, navigationRef.getRootState()).length > 0;

/** One page back; from the first page, home. */
export const goBack = () => {
  if (canGoBack()) navigationRef.goBack();
  else goHome();
};

/** One page back; from one that a link has opened, to where people expect to come from. */
export const goBackOr = <R extends RouteName>(...[route, params]: Arguments<R>) => {
  if (canGoBack()) navigationRef.goBack();
  else toRoot(StackActions.popTo(route, params));
};
