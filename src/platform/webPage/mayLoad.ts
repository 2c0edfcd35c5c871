import { reportError } from '../errorReports/reportError';
import { openLink } from '../links/links';
import { intentLink } from './intentLink';
import { webAddress } from './webAddress';

/**
 * Whether a page of ours goes to this address itself. Web pages open one another; a link that belongs to some other app,
 * or to this one, is for the system.
 */
export const mayLoad = (url: string, onNavigate?: (url: string) => boolean) => {
  if (onNavigate?.(url) === false) return false;
  if (webAddress(url) || url.startsWith('about:')) return true;
  const { url: link, fallback } = intentLink(url);
  openLink(link)
    .catch((error) => {
      reportError(error);
      if (fallback) return openLink(fallback);
    })
    .catch(reportError);
  return false;
};
