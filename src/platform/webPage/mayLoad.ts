import { reportError } from '../errorReports/reportError';
import { openLink } from '../links/links';
import { intentLink } from './intentLink';
import { isOfSite } from './isOfSite';
import type { WebPageProps } from './types';
import { webAddress } from './webAddress';

/** "chat.partner.co.th" and "login.partner.co.th" belong to "partner.co.th". */
const siteOf = (address: string) => {
  const parts = new URL(address).host.split('.');
  const isNational = /^\w{2}$/.test(parts.at(-1) ?? '') && (parts.at(-2)?.length ?? 0) <= 3;
  return parts.slice(isNational ? -3 : -2).join('.');
};

type Page = Pick<WebPageProps, 'url' | 'goesAnywhere' | 'onNavigate' | 'onGoOn'>;

/**
 * Whether a page of ours goes to this address itself: on its own site or ours. Whatever the person has allowed the app,
 * the camera for instance, a page in its web view uses unasked. So other sites, as other apps' links, are for the system.
 */
export const mayLoad = (next: string, { url, goesAnywhere = false, onNavigate, onGoOn }: Page) => {
  if (onNavigate?.(next) === false) return false;
  if (next.startsWith('about:')) return true;
  const [address, own] = [webAddress(next), webAddress(url)];
  if (address && (goesAnywhere || isOfSite(address) || (own && siteOf(address) === siteOf(own)))) return true;
  onGoOn?.();
  const { url: link, fallback } = intentLink(next);
  openLink(link)
    .catch((error) => {
      reportError(error);
      if (fallback) return openLink(fallback);
    })
    .catch(reportError);
  return false;
};
