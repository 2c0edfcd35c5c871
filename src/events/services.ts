import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { capturePostHogScreen } from '@/base/analytics/capturePostHogScreen';
import { addOneSignalOutcome } from '@/base/analytics/oneSignalOutcomes';
import { addOneSignalTags } from '@/base/analytics/oneSignalTags';
import {
  IS_APPSFLYER_ANALYTICS_DISABLED,
  IS_FACEBOOK_ANALYTICS_DISABLED,
  IS_POST_HOG_DISABLED,
  IS_STAGING,
  IS_TIKTOK_ANALYTICS_DISABLED,
} from '@/base/config';
import { appsFlyer } from '@/platform/appsflyer/appsFlyer';
import { facebookEvents } from '@/platform/facebook/facebookEvents';
import { firebaseAnalytics } from '@/platform/firebase/firebaseAnalytics';
import { tikTokBusiness } from '@/platform/tiktok/tikTokBusiness';
import { emitterTo } from './emitter';

export const toFirebase = emitterTo(IS_STAGING, firebaseAnalytics.logEvent);

export const toPostHog = emitterTo(IS_POST_HOG_DISABLED, captureAnalyticsEvent);
export const toPostHogScreen = emitterTo(IS_POST_HOG_DISABLED, capturePostHogScreen);

/** Facebook has names of its own for the usual occasions of a shop; all others are custom. */
export const toFacebook = emitterTo(IS_FACEBOOK_ANALYTICS_DISABLED, facebookEvents.logStandardEvent);
export const toFacebookCustom = emitterTo(IS_FACEBOOK_ANALYTICS_DISABLED, facebookEvents.logEvent);
/** What is on sale, for its adverts. */
export const toFacebookCatalogue = emitterTo(IS_FACEBOOK_ANALYTICS_DISABLED, facebookEvents.logProductItem);

/** TikTok's shop events list the goods they are about; the usual occasions of any app have names, too. */
export const toTikTok = emitterTo(IS_TIKTOK_ANALYTICS_DISABLED, tikTokBusiness.trackContentEvent);
export const toTikTokStandard = emitterTo(IS_TIKTOK_ANALYTICS_DISABLED, tikTokBusiness.trackEvent);
export const toTikTokCustom = emitterTo(IS_TIKTOK_ANALYTICS_DISABLED, tikTokBusiness.trackCustomEvent);

export const toAppsFlyer = emitterTo(IS_APPSFLYER_ANALYTICS_DISABLED, appsFlyer.logEvent);

/** The push service has no switch. */
export const toOneSignalTags = emitterTo(false, addOneSignalTags);
export const toOneSignalOutcome = emitterTo(false, addOneSignalOutcome);
