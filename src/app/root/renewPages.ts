import { CommonActions, type NavigationState } from '@react-navigation/native';
import { onForgotten } from '@/api/session/forgetUser';
import { navigationRef } from '@/base/routes/moves';

type Route = NavigationState['routes'][number];

/** Under another key it is another page, with nothing typed, open or on its way. */
const anew = (route: Route): Route => ({ ...route, key: `${route.key}+` });

/** A feature goes back to where it began: its later pages are drawn from what was chosen or answered on the first ones. */
const beginAnew = (route: Route): Route => {
  const { state } = route;
  const [first] = state?.routes ?? [];
  if (!first) return anew(route);
  return { ...route, state: { ...state, index: 0, routes: [anew(first as Route)] } as NavigationState };
};

/** Those who sign in do so there; and the tabs keep nothing of anybody. */
const STAY = ['sign_in_modal', 'tabs'];

/** From the app's start on: whoever follows a member finds the pages that are open as if they had opened them. */
export const renewPages = () =>
  onForgotten(({ isAwaited }) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (isAwaited || !root) return;
    const routes = root.routes.map((route) => (STAY.includes(route.name) ? route : beginAnew(route as Route)));
    navigationRef.dispatch({ ...CommonActions.reset({ ...root, routes } as NavigationState), target: root.key });
  });
