import { APP_LINK } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';

/** The app's page in the store. Where nothing can show it, nothing happens. */
export const openStorePage = async () => {
  try {
    if (await canOpenLink(APP_LINK)) await openLink(APP_LINK);
  } catch (error) {
    reportError(error);
  }
};
