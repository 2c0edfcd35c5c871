import { facebookEvents } from '@/platform/facebook/facebookEvents';
import { oneSignal } from '@/platform/onesignal/oneSignal';
import { tikTokBusiness } from '@/platform/tiktok/tikTokBusiness';
import { IS_FACEBOOK_ANALYTICS_DISABLED, IS_POST_HOG_DISABLED, IS_TIKTOK_ANALYTICS_DISABLED } from '../config';
import { addOneSignalTag } from './oneSignalTags';
import { posthogClient } from './posthogClient';
import { runSafely } from './runSafely';

/** Push notifications for this user are sent to this phone from now on. */
export const loginOneSignalUser = (userId: string) =>
  runSafely(async () => {
    await oneSignal.login(userId);
    addOneSignalTag({ key: 'logged_in', value: 'true' });
  });

// Called at a sign-out, so that these services don't take the next user for the last one.

export const logoutOneSignal = async () => {
  await runSafely(() => oneSignal.logout());
  addOneSignalTag({ key: 'logged_in', value: 'false' });
};

export const resetPostHog = () => {
  if (!IS_POST_HOG_DISABLED) runSafely(() => posthogClient.reset());
};

export const clearFacebookUser = () => {
  if (!IS_FACEBOOK_ANALYTICS_DISABLED) runSafely(() => facebookEvents.setUserId(null));
};

export const logoutTikTok = () => {
  if (!IS_TIKTOK_ANALYTICS_DISABLED) runSafely(() => tikTokBusiness.logout());
};
