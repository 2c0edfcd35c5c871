import { reportError } from '@/platform/errorReports/reportError';
import { openInAppBrowser } from '@/platform/inAppBrowser/openInAppBrowser';
import { inAppAddress } from './inAppAddress';

/** Opens the web page in a link's parameter, over the current page. */
export const openLinkedPage = (url: string) => {
  const address = inAppAddress(url);
  if (address) openInAppBrowser(address).catch(reportError);
};
