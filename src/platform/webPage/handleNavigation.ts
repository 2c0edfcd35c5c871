import { reportError } from '../errorReports/reportError';
import { openLink } from '../links/links';
import { isOwnSite } from './isOwnSite';
import { parseHttpUrl } from './parseHttpUrl';
import { parseIntentLink } from './parseIntentLink';
import type { WebPageProps } from './types';

/** "chat.partner.co.th" and "login.partner.co.th" belong to "partner.co.th". */
const siteOf = (address: string) => {
  const parts = new URL(address).host.split('.');
  const isNational = /^\w{2}$/.test(parts.at(-1) ?? '') && (parts.at(-2)?.length ?? 0) <= 3;
  return parts.slice(isNational ? -3 : -2).join('.');
};

type Page = Pick<WebPageProps, 'url' | 'goesAnywhere' | 'onNavigate' | 'onLeaveFirstPage'>;

/**
 * Returns whether a page may load this URL itself: only on its own site or ours. A page in the app's web view can use all that
 * the user has allowed the app, such as the camera, without asking. So all other links are opened by the system.
 */
export const handleNavigation = (next: string, { url, goesAnywhere = false, onNavigate, onLeaveFirstPage }: Page) => {
  if (onNavigate?.(next) === false) return false;
  if (next.startsWith('about:')) return true;
  const [address, own] = [parseHttpUrl(next), parseHttpUrl(url)];
  if (address && (goesAnywhere || isOwnSite(address) || (own && siteOf(address) === siteOf(own)))) return true;
  onLeaveFirstPage?.();
  const { url: link, fallback } = parseIntentLink(next);
  openLink(link)
    .catch((error) => {
      reportError(error);
      if (fallback) return openLink(fallback);
    })
    .catch(reportError);
  return false;
};
