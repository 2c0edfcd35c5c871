import { CommonActions, type NavigationState } from '@react-navigation/native';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { navigationRef } from '@/base/routes/navigation';

type Route = NavigationState['routes'][number];

/** Words to say or to search, and filters. */
const WORDS = ['message', 'text', 'query', 'productsQuery'];

/**
 * Pages hand each other answers, choices, files, words, and the way into somebody's talk. Ids, names and the pages of the web
 * are nobody's.
 */
const isPersonal = (page: string, [name, value]: [string, unknown]) =>
  value instanceof Object || WORDS.includes(name) || (name === 'url' && !page.startsWith('web_view'));

/** Under another key it is another page, with nothing typed, open or on its way. */
const anew = (route: Route): Route => {
  const handed = Object.entries(route.params ?? {}).filter((one) => !isPersonal(route.name, one));
  return { ...route, key: `${route.key}+`, params: Object.fromEntries(handed) };
};

/** A feature goes back to its first page, from which the others were opened. */
const beginAnew = (route: Route): Route => {
  const [first] = (route.state?.routes ?? []) as Route[];
  if (!first) return anew(route);
  // With what its first page was once opened, that would be opened again.
  return { ...route, params: undefined, state: { ...route.state, index: 0, routes: [anew(first)] } as NavigationState };
};

const PURCHASES = ['order', 'payment', 'reservation', 'offline_payment', 'coupons_modal'];

/** It is about something that a member has bought or pays: nobody else can go on with it. */
const isOfPurchase = (route: Route) => {
  const { params = {} } = (route.state?.routes ?? [route])[0] ?? {};
  return PURCHASES.includes(route.name) && Object.keys(params).length > 0;
};

/**
 * What stays of the open pages for whoever takes the place of the one who has `left` some of them: the page in front, and
 * what they have opened themselves. The home lies below.
 */
export const pagesForNextUser = (routes: Route[], left: string[]) => {
  const front = routes.findLast(({ name }) => name !== 'sign_in_modal');
  // They sign in there right now.
  const form = routes.findLast(({ name }) => name === 'sign_in_modal');
  const pages = routes.flatMap((route) => {
    if (!left.includes(route.key) || route === form) return [route];
    if (route !== front || isOfPurchase(route)) return [];
    // The tabs keep nothing of anybody.
    return [route.name === 'tabs' ? route : beginAnew(route)];
  });
  return pages.some(({ name }) => name === 'tabs') ? pages : [{ name: 'tabs' }, ...pages];
};

/** The pages that were open when the last member left, or when their session ended. */
let left: string[] = [];

/** From the app's start on: nobody finds the pages of another, or is reported to the services as having opened them. */
export const resetPagesOnUserChange = () =>
  onUserChange(({ isSamePerson, isDataKept }) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (!root) return;
    if (!isSamePerson) left = root.routes.map(({ key }) => key);
    if (isDataKept) return;
    const routes = pagesForNextUser(root.routes, left);
    const state = { ...root, routes, index: routes.length - 1 } as NavigationState;
    navigationRef.dispatch({ ...CommonActions.reset(state), target: root.key });
  });
