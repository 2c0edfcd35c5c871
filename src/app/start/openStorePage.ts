import { APP_LINK } from '@/base/config';
import { tryOpenLink } from '@/contact/tryOpenLink';

/** Opens the app's page in the store. Does nothing if the phone can't show it. */
export const openStorePage = () => tryOpenLink(APP_LINK);
