import type { NavigationState, PartialState } from '@react-navigation/native';
import { linkingConfig } from '@/base/routes/linkingConfig';

type State = NavigationState | PartialState<NavigationState>;

/** The focused route of each navigator, from the root down. */
export const focusedRoutes = (state?: State): State['routes'][number][] => {
  const route = state?.routes[state.index ?? 0];
  return route ? [route, ...focusedRoutes(route.state)] : [];
};

/** The screen's name in analytics. */
export const getFullRouteName = (state?: State) => {
  const names = focusedRoutes(state).map(({ name }) => name);
  return names.join('_').replaceAll('tabs_', '') || 'tab_home';
};

const { screens }: { screens: Record<string, unknown> } = linkingConfig.config;

/** Whether the focused route is a stack whose code is still loading, so that its screen isn't known yet. */
export const isScreenLoading = ({ routes, index }: State) => {
  const { name, params, state } = routes[index ?? 0] ?? {};
  if (!name || state) return false;
  return typeof screens[name] === 'object' || (params instanceof Object && 'screen' in params);
};
