import { country } from '@/base/country';
import { mapShopLinkToDeepLink } from '@/base/routes/mapShopLinkToDeepLink';
import { openLink } from '@/platform/links/links';
import { addressOf } from './splitLinks';
import type { LinkTarget } from './useLinkTargets';

/** Opens the page of the app that a link stands for, else the web page. The Indonesian app has no pages of the shop. */
export const openMessageLink = (link: string, target?: LinkTarget) =>
  openLink(target && country.hasShop ? mapShopLinkToDeepLink({ id: target.id, type: target.type }) : addressOf(link));
