import { APP_LINK } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';

/** Opens the app's page in the store. Does nothing if the phone can't show it. */
export const openStorePage = async () => {
  try {
    if (await canOpenLink(APP_LINK)) await openLink(APP_LINK);
  } catch (error) {
    reportError(error);
  }
};
