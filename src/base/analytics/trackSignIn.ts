import { differenceInYears } from 'date-fns/differenceInYears';
import { appsFlyer } from '@/platform/appsflyer/appsFlyer';
import { facebookEvents } from '@/platform/facebook/facebookEvents';
import { firebaseAnalytics } from '@/platform/firebase/firebaseAnalytics';
import { tikTokBusiness } from '@/platform/tiktok/tikTokBusiness';
import {
  CURRENCY,
  IS_APPSFLYER_ANALYTICS_DISABLED,
  IS_FACEBOOK_ANALYTICS_DISABLED,
  IS_POST_HOG_DISABLED,
  IS_STAGING,
  IS_TIKTOK_ANALYTICS_DISABLED,
} from '../config';
import { parseIsoDay, toIsoDay } from '../time/days';
import { logFirebaseEvent } from './firebaseEvents';
import { addOneSignalOutcomeByName } from './oneSignalOutcomes';
import { addOneSignalTag } from './oneSignalTags';
import { posthogClient } from './posthogClient';
import { runSafely } from './runSafely';
import { loginOneSignalUser } from './serviceUsers';
import {
  getBranchUTMTagsFirstSetupStorage,
  getBranchUTMTagsStorage,
  setBranchUTMTagsFirstSetupStorage,
} from './utmTags';

const UTM = ['source', 'medium', 'campaign', 'term', 'content'] as const;

type Person = { userId: string; mobile: string; isNew: boolean };

const trackPostHog = async ({ userId, mobile, isNew }: Person) => {
  const isKnown = await getBranchUTMTagsFirstSetupStorage();
  const tags = await getBranchUTMTagsStorage();
  const own = {
    mobile,
    user_id: userId,
    ...(isNew && { signup_date: toIsoDay(new Date()) }),
    agent_id: tags?.agent_id || null,
    ai_id: tags?.ai_id || null,
  };
  const withLink = (link: 'latest' | 'first') => ({
    ...own,
    ...Object.fromEntries(UTM.map((name) => [`${link}_utm_${name}`, tags?.[`latest_utm_${name}`] || null])),
  });
  const latest = withLink('latest');
  posthogClient.identify(mobile, { $set: latest, ...((!isKnown || isNew) && { $set_once: withLink('first') }) });
  posthogClient.capture(isNew ? 'user_signed_up' : 'user_logged_in', latest);
  setBranchUTMTagsFirstSetupStorage(true);
};

const trackFacebook = ({ userId, isNew }: Person) => {
  facebookEvents.setUserId(userId);
  if (!isNew) return;
  facebookEvents.logStandardEvent('CompletedRegistration', { RegistrationMethod: 'phone', Currency: CURRENCY });
};

const trackTikTok = async ({ userId, mobile, isNew }: Person) => {
  await tikTokBusiness.trackEvent(isNew ? 'Registration' : 'Login');
  await tikTokBusiness.identify(userId, '', mobile, '');
};

const trackAppsFlyer = ({ userId, mobile, isNew }: Person) => {
  const kind = isNew ? 'registration' : 'login';
  return appsFlyer.logEvent(isNew ? 'af_complete_registration' : 'af_login', {
    [`af_${kind}_method`]: 'phone',
    [`af_${kind}_mobile`]: mobile,
    [`af_${kind}_user_id`]: userId,
  });
};

/** Tells all analytics services that the user has signed in or registered. */
export const trackSignIn = (person: Person) => {
  const { userId, isNew } = person;
  logFirebaseEvent({ event: isNew ? 'sign_up' : 'login', value: { method: 'OTP' } });
  if (!IS_STAGING) runSafely(() => firebaseAnalytics.setUserId(userId));
  loginOneSignalUser(userId);
  if (!IS_POST_HOG_DISABLED) runSafely(() => trackPostHog(person));
  if (!IS_FACEBOOK_ANALYTICS_DISABLED) runSafely(() => trackFacebook(person));
  if (!IS_TIKTOK_ANALYTICS_DISABLED) runSafely(() => trackTikTok(person));
  if (!IS_APPSFLYER_ANALYTICS_DISABLED) runSafely(() => trackAppsFlyer(person));
  addOneSignalOutcomeByName({ name: isNew ? 'complete_registration' : 'login' });
};

/** Sends gender and age to OneSignal, if the user has entered them. */
export const trackPersonTags = ({ gender, birthday }: { gender?: string | null; birthday?: string | null }) => {
  if (gender) addOneSignalTag({ key: 'gender', value: gender });
  const born = parseIsoDay(birthday);
  if (born) addOneSignalTag({ key: 'age', value: String(differenceInYears(new Date(), born)) });
};
