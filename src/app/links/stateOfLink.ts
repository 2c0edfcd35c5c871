import { getStateFromPath } from '@react-navigation/native';
import { linkingConfig } from '@/base/routes/linkingConfig';
import { isOwnSite } from '@/platform/webPage/isOwnSite';
import { parseHttpUrl } from '@/platform/webPage/parseHttpUrl';

const WEB_PAGES = ['web_view_modal', 'web_view_full_screen_modal'];

/** Their pages are about one record each: a link that names none has no page. */
const OF_RECORDS = ['brand', 'product', 'category', 'branch', 'highlight', 'reservation', 'payment'];

const stateOfPath = (path: string): ReturnType<typeof getStateFromPath> => {
  const state = getStateFromPath(path, linkingConfig.config);
  const { name = '', state: inner } = state?.routes.at(-1) ?? {};
  return !inner && OF_RECORDS.includes(name) ? stateOfPath('not_found') : state;
};

/**
 * Whatever the person has allowed the app, the camera for instance, a page in our own web view may use unasked. Any site
 * can send people here with a link, so by link only our own pages open there; others get a browser, over the home.
 */
const sendForeignPagesHome = (state: ReturnType<typeof stateOfPath>) => {
  const { name = '', params } = state?.routes.at(-1) ?? {};
  const { url }: { url?: string } = params ?? {};
  const address = WEB_PAGES.includes(name) ? parseHttpUrl(url) : undefined;
  return address && !isOwnSite(address) ? stateOfPath(`tab_home/${encodeURIComponent(address)}`) : state;
};

/** The web page for which a state only leads home. */
export const webPageIn = (state: ReturnType<typeof stateOfPath>) => {
  const { name, params } = state?.routes.at(-1)?.state?.routes.at(-1) ?? {};
  const { url }: { url?: string } = params ?? {};
  return name === 'tab_home' ? url : undefined;
};

/**
 * The pages that an app link opens; undefined for any other address. They get only what the link's pattern names, never
 * its query. A percent sign that encodes nothing stands for itself.
 */
export const stateOfLink = (url: string) => {
  const prefix = linkingConfig.prefixes.find((start) => url.startsWith(start));
  if (prefix === undefined) return undefined;
  const [path = ''] = url.slice(prefix.length).split('?');
  return sendForeignPagesHome(stateOfPath(path.replace(/%(?![0-9a-f]{2})/gi, '%25')));
};
