import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';
import { showLinkingAlert } from './showLinkingAlert';

/** Opens a link in the app that it belongs to. Does nothing if that app isn't installed. */
export const openExternalLink = async (url: string) => {
  try {
    if (await canOpenLink(url)) await openLink(url);
  } catch (error) {
    reportError(error);
    showLinkingAlert();
  }
};
