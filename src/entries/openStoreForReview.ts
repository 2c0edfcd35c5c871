import { ANDROID_APP_ID } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';

/** Opens the app's page in the phone's store. Does nothing on a phone without a store. */
export const openStoreForReview = async () => {
  const page = `market://details?id=${ANDROID_APP_ID}`;
  try {
    if (await canOpenLink(page)) await openLink(page);
  } catch (error) {
    reportError(error);
  }
};
