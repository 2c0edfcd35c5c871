import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';
import { showLinkingAlert } from './showLinkingAlert';

/** Opens a messenger or store link. `problem` selects the alert for a link that fails to open. */
export const linking = async (url: string, problem?: Parameters<typeof showLinkingAlert>[0]) => {
  try {
    if (await canOpenLink(url)) await openLink(url);
    else showLinkingAlert();
  } catch (error) {
    reportError(error);
    showLinkingAlert(problem);
  }
};
