import { reportError } from '@/platform/errorReports/reportError';
import { canOpenLink, openLink } from '@/platform/links/links';
import { lookUpStoreVersion } from '@/platform/storeVersion/storeVersion';
import { within } from '@/platform/waiting/within';

const PATIENCE = 8000;

/** The app's page in the store. Without a store, or without its page, nothing happens. */
export const openStorePage = async () => {
  try {
    const { url } = await within(PATIENCE, lookUpStoreVersion());
    if (await canOpenLink(url)) await openLink(url);
  } catch (error) {
    reportError(error);
  }
};
