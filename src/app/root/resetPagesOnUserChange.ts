import { CommonActions, type NavigationState } from '@react-navigation/native';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { navigationRef } from '@/base/routes/navigation';
import type { RouteName } from '@/base/routes/RootRoutes';

type Route = NavigationState['routes'][number];

/** Parameters with the user's own words, or with filters. */
const WORDS = ['message', 'text', 'query', 'productsQuery'];

/**
 * Whether a parameter may contain a user's data: their answers, choices, files or words, or the URL of their chat. Ids, names and
 * URLs of web pages don't.
 */
const isPersonal = (page: string, [name, value]: [string, unknown]) =>
  value instanceof Object || WORDS.includes(name) || (name === 'url' && !page.startsWith('web_view'));

/** The same page without personal parameters. Its new key mounts it again, without its old state or running work. */
const resetPage = (route: Route): Route => {
  const kept = Object.entries(route.params ?? {}).filter((one) => !isPersonal(route.name, one));
  return { ...route, key: `${route.key}+`, params: Object.fromEntries(kept) };
};

/** Returns a feature to its first page, and mounts that again. */
const resetFeature = (route: Route): Route => {
  const [first] = (route.state?.routes ?? []) as Route[];
  if (!first) return resetPage(route);
  // The stack's `params` name the page that was once opened, and would open it again.
  return {
    ...route,
    params: undefined,
    state: { ...route.state, index: 0, routes: [resetPage(first)] } as NavigationState,
  };
};

const PURCHASES: string[] = [
  'order',
  'payment',
  'reservation',
  'offline_payment',
  'coupons_modal',
] satisfies RouteName[];

/** The page is about a member's purchase, which no other user can see. */
const isOfPurchase = (route: Route) => {
  const { params = {} } = (route.state?.routes ?? [route])[0] ?? {};
  return PURCHASES.includes(route.name) && Object.keys(params).length > 0;
};

/**
 * The pages that stay open for the next user. Of the last user's pages only the one in front stays, and is mounted again. The
 * next user's own pages stay as they are. The tabs are always at the bottom.
 */
export const pagesForNextUser = (routes: Route[], lastUsersPageKeys: string[]) => {
  const front = routes.findLast(({ name }) => name !== 'sign_in_modal');
  // The next user is signing in on this page.
  const form = routes.findLast(({ name }) => name === 'sign_in_modal');
  const pages = routes.flatMap((route) => {
    if (!lastUsersPageKeys.includes(route.key) || route === form) return [route];
    if (route !== front || isOfPurchase(route)) return [];
    // The tabs contain no user's data.
    return [route.name === 'tabs' ? route : resetFeature(route)];
  });
  return pages.some(({ name }) => name === 'tabs') ? pages : [{ name: 'tabs' }, ...pages];
};

/** The keys of the pages that were open when the last member signed out, or when their session expired. */
let lastUsersPageKeys: string[] = [];

/**
 * Call it at the app's start. When the user changes, the next one must not see the last one's pages, nor be tracked as having
 * opened them.
 */
export const resetPagesOnUserChange = () =>
  onUserChange(({ isSamePerson, isDataKept }) => {
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (!root) return;
    if (!isSamePerson) lastUsersPageKeys = root.routes.map(({ key }) => key);
    if (isDataKept) return;
    const routes = pagesForNextUser(root.routes, lastUsersPageKeys);
    const state = { ...root, routes, index: routes.length - 1 } as NavigationState;
    navigationRef.dispatch({ ...CommonActions.reset(state), target: root.key });
  });
