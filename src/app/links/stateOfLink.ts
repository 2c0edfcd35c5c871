import { getStateFromPath } from '@react-navigation/native';
import { linkingConfig } from '@/base/routes/linkingConfig';
import type { RouteName } from '@/base/routes/RootRoutes';
import { isOwnSite } from '@/platform/webPage/isOwnSite';
import { parseHttpUrl } from '@/platform/webPage/parseHttpUrl';

const WEB_PAGES = ['web_view_modal', 'web_view_full_screen_modal'];

/** Each of their pages is about one record: a link without an id leads to "not found". */
const OF_RECORDS: string[] = [
  'brand',
  'product',
  'category',
  'branch',
  'highlight',
  'reservation',
  'offline_reservation',
  'payment',
] satisfies RouteName[];

const stateOfPath = (path: string): ReturnType<typeof getStateFromPath> => {
  const state = getStateFromPath(path, linkingConfig.config);
  const { name = '', state: inner } = state?.routes.at(-1) ?? {};
  return !inner && OF_RECORDS.includes(name) ? stateOfPath('not_found') : state;
};

/**
 * Pages in the app's web view can use the app's permissions, such as the camera, without asking. Any website can link to the app,
 * so links open only our own pages there. All others open in a browser, over the home page.
 */
const sendForeignPagesHome = (state: ReturnType<typeof stateOfPath>) => {
  const { name = '', params } = state?.routes.at(-1) ?? {};
  const { url }: { url?: string } = params ?? {};
  const address = WEB_PAGES.includes(name) ? parseHttpUrl(url) : undefined;
  return address && !isOwnSite(address) ? stateOfPath(`tab_home/${encodeURIComponent(address)}`) : state;
};

/** The web page that has to open over the home page, if there is one. */
export const webPageIn = (state: ReturnType<typeof stateOfPath>) => {
  const { name, params } = state?.routes.at(-1)?.state?.routes.at(-1) ?? {};
  const { url }: { url?: string } = params ?? {};
  return name === 'tab_home' ? url : undefined;
};

/**
 * The navigation state for an app link, or `undefined` for any other URL. Pages get only the parameters in the link's path, never
 * its query. A percent sign that encodes nothing is kept.
 */
export const stateOfLink = (url: string) => {
  const prefix = linkingConfig.prefixes.find((start) => url.startsWith(start));
  if (prefix === undefined) return undefined;
  const [path = ''] = url.slice(prefix.length).split('?');
  return sendForeignPagesHome(stateOfPath(path.replace(/%(?![0-9a-f]{2})/gi, '%25')));
};
