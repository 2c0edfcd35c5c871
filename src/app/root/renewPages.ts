import { CommonActions, type NavigationState } from '@react-navigation/native';
import { onForgotten } from '@/api/session/forgetUser';
import { navigationRef } from '@/base/routes/moves';

type Route = NavigationState['routes'][number];

/**
 * Pages hand each other answers, choices, files, words for a chat, and the way into somebody's talk. Ids, names and the
 * pages of the web are nobody's.
 */
const isPersonal = (page: string, [name, value]: [string, unknown]) =>
  value instanceof Object || name === 'message' || (name === 'url' && !page.startsWith('web_view'));

/** Under another key it is another page, with nothing typed, open or on its way. */
const anew = (route: Route): Route => {
  const handed = Object.entries(route.params ?? {}).filter((one) => !isPersonal(route.name, one));
  return { ...route, key: `${route.key}+`, params: Object.fromEntries(handed) };
};

/** The first page of a feature can do without; the later ones are drawn from it. */
export const beginAnew = (route: Route): Route => {
  const state = route.state as NavigationState | undefined;
  if (!state) return anew(route);
  const isOwn = ({ name, params = {} }: Route) => Object.entries(params).some((one) => isPersonal(name, one));
  const routes = state.routes.filter((page, place) => place === 0 || !isOwn(page)).map(anew);
  // With what its first page was once opened, that would be opened again.
  return { ...route, params: undefined, state: { ...state, index: routes.length - 1, routes } };
};

/** Those who sign in do so there; and the tabs keep nothing of anybody. */
const STAY = ['sign_in_modal', 'tabs'];

/** From the app's start on: whoever follows a member finds the pages that are open as if they had opened them. */
export const renewPages = () =>
  onForgotten(({ isAwaited }) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (isAwaited || !root) return;
    const routes = root.routes.map((route) => (STAY.includes(route.name) ? route : beginAnew(route)));
    navigationRef.dispatch({ ...CommonActions.reset({ ...root, routes } as NavigationState), target: root.key });
  });
