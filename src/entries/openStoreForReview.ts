import { ANDROID_APP_ID } from '@/base/config';
import { tryOpenLink } from '@/contact/tryOpenLink';

/** Opens the app's page in the phone's store. Does nothing on a phone without a store. */
export const openStoreForReview = () => tryOpenLink(`market://details?id=${ANDROID_APP_ID}`);
