import { CommonActions, type NavigationState } from '@react-navigation/native';
import { onForgotten } from '@/api/session/forgetUser';
import { navigationRef } from '@/base/routes/moves';

type Route = NavigationState['routes'][number];

/** Pages hand each other answers, choices, files, and words for a chat. Ids and names are nobody's. */
const isPersonal = ([name, value]: [string, unknown]) => name === 'message' || value instanceof Object;

const handedTo = ({ params = {} }: Route) => Object.entries(params);

/** Under another key it is another page, with nothing typed, open or on its way. */
const anew = (route: Route): Route => {
  const params = Object.fromEntries(handedTo(route).filter((one) => !isPersonal(one)));
  return { ...route, key: `${route.key}+`, params };
};

/** The first page of a feature can do without; the later ones are drawn from it. */
export const beginAnew = (route: Route): Route => {
  const state = route.state as NavigationState | undefined;
  if (!state) return anew(route);
  const routes = state.routes.filter((page, place) => place === 0 || !handedTo(page).some(isPersonal)).map(anew);
  return { ...route, state: { ...state, index: routes.length - 1, routes } };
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
