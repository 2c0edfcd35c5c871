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
 * Features open each other with the functions below. They address the root stack, as some features have screens with the same
 * name as a root route.
 */
const toRoot = (action: NavigationAction) => {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root) navigationRef.dispatch({ ...action, target: root.key });
};

/** Opens a page. If the page in front has the same route, it only gets the new parameters. */
export const openRoute = <R extends RouteName>(...[route, params]: Arguments<R>) =>
  toRoot(CommonActions.navigate(route, params));

/** Opens a new page, even if the page in front has the same route. */
export const pushRoute = <R extends RouteName>(...[route, params]: Arguments<R>) =>
  toRoot(StackActions.push(route, params));

/** Goes back to the open page with this route. If there is none, the new page replaces the current one. */
export const returnTo = <R extends RouteName>(...[route, params]: Arguments<R>) =>
  toRoot(StackActions.popTo(route, params));

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

/** Goes to the home page and closes all others. */
export const goHome = () => toRoot(CommonActions.reset({ index: 0, routes: [{ name: 'tabs' }] }));

type State = NavigationState | PartialState<NavigationState>;

/** The navigators around a page, the innermost first: the state of each, and the key of its route that contains the page. */
const navigatorsAround = (key: string, state?: State): { state: State; source: string }[] => {
  for (const route of state?.routes ?? []) {
    const navigators = route.key === key ? [] : navigatorsAround(key, route.state);
    if (state && route.key && (navigators.length > 0 || route.key === key))
      return [...navigators, { state, source: route.key }];
  }
  return [];
};

/**
 * Closes the page with this route key, even if others lie above it. The only page gives way to the home page. A second call does
 * nothing.
 */
export const closePage = (key: string) => {
  const navigators = navigatorsAround(key, navigationRef.isReady() ? navigationRef.getRootState() : undefined);
  const place = navigators.find(({ state }) => state.type === 'stack' && state.routes.length > 1);
  if (place) navigationRef.dispatch({ ...StackActions.pop(), source: place.source, target: place.state.key });
  else if (navigators.length > 0) goHome();
};

/** Whether the page with this route key is still open. The user may leave it while it waits for a response. */
export const isPageOpen = (key: string) => navigatorsAround(key, navigationRef.getRootState()).length > 0;

/** Goes one page back, or home from the first page. */
export const goBack = () => {
  if (canGoBack()) navigationRef.goBack();
  else goHome();
};

/** Goes one page back. If a link has launched the app with this page, it goes to the given page instead. */
export const goBackOr = <R extends RouteName>(...[route, params]: Arguments<R>) => {
  if (canGoBack()) navigationRef.goBack();
  else toRoot(StackActions.popTo(route, params));
};
