import { country } from '@/base/country';
import { mapShopLinkToDeepLink } from '@/base/routes/mapShopLinkToDeepLink';
import { openInAppBrowser } from '@/platform/inAppBrowser/openInAppBrowser';
import { openLink } from '@/platform/links/links';
import { isOwnSite } from '@/platform/webPage/isOwnSite';
import { addressOf } from './splitLinks';
import type { LinkTarget } from './useLinkTargets';

/**
 * Opens the app's page for a link to the shop, or else the web page. A page of our own site needs the in-app browser: the system
 * would send it back to the app, which has no page for it. The Indonesian app has no shop.
 */
export const openMessageLink = (link: string, target?: LinkTarget) => {
  if (target && country.hasShop) return openLink(mapShopLinkToDeepLink({ id: target.id, type: target.type }));
  const address = addressOf(link);
  return isOwnSite(address) ? openInAppBrowser(address) : openLink(address);
};
