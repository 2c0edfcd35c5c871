import type { NavigationState, PartialState } from '@react-navigation/native';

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
