import type { NavigationState, PartialState } from '@react-navigation/native';
import { linkingConfig } from '@/base/routes/linkingConfig';

type State = NavigationState | PartialState<NavigationState>;

/** The names of the focused pages from the root down: what screen views are reported as. */
export const getFullRouteName = (state?: State) => {
  const names: string[] = [];
  for (let level = state; level; ) {
    const route: State['routes'][number] | undefined = level.routes[level.index ?? 0];
    if (route) names.push(route.name);
    level = route?.state;
  }
  return names.length > 0 ? names.join('_').replaceAll('tabs_', '') : 'tab_home';
};

const { screens }: { screens: Record<string, unknown> } = linkingConfig.config;

/** Whether the page in front is a stack that has no screen yet, since its code is still on its way. */
export const isScreenOnItsWay = ({ routes, index }: State) => {
  const { name, params, state } = routes[index ?? 0] ?? {};
  if (!name || state) return false;
  return typeof screens[name] === 'object' || (params instanceof Object && 'screen' in params);
};
