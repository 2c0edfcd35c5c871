import { country } from '@/base/country';
import { mapShopLinkToDeepLink } from '@/base/routes/mapShopLinkToDeepLink';
import { openInAppBrowser } from '@/platform/inAppBrowser/openInAppBrowser';
import { openLink } from '@/platform/links/links';
import { isOwnSite } from '@/platform/webPage/isOwnSite';
import { addressOf } from './splitLinks';
import type { LinkTarget } from './useLinkTargets';

/**
 * Opens the page of the app that a link stands for, else the web page: one of our own site would come back to the app, which
 * has none for it. The Indonesian app has no pages of the shop.
 */
export const openMessageLink = (link: string, target?: LinkTarget) => {
  if (target && country.hasShop) return openLink(mapShopLinkToDeepLink({ id: target.id, type: target.type }));
  const address = addressOf(link);
  return isOwnSite(address) ? openInAppBrowser(address) : openLink(address);
};
