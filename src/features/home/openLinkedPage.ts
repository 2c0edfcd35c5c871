import { reportError } from '@/platform/errorReports/reportError';
import { openInAppBrowser } from '@/platform/inAppBrowser/openInAppBrowser';
import { inAppAddress } from './inAppAddress';

/** Shows the web page that a link names, over whatever page is in front. */
export const openLinkedPage = (url: string) => {
  const address = inAppAddress(url);
  if (address) openInAppBrowser(address).catch(reportError);
};
