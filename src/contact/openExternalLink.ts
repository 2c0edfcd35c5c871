import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';
import { showLinkingAlert } from './showLinkingAlert';

/** Opens a link in whatever app it belongs to. A phone without that app stays silent. */
export const openExternalLink = async (url: string) => {
  try {
    if (await canOpenLink(url)) await openLink(url);
  } catch (error) {
    reportError(error);
    showLinkingAlert();
  }
};
