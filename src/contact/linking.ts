import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';
import { showLinkingAlert } from './showLinkingAlert';

/** Opens a messenger or store link. With `app` given, a link that fails to open is put down to the missing app. */
export const linking = async (url: string, app?: string) => {
  try {
    if (await canOpenLink(url)) await openLink(url);
    else showLinkingAlert();
  } catch (error) {
    reportError(error);
    showLinkingAlert(app ? 'no_app' : 'while_open');
  }
};
