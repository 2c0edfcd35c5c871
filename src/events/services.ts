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

/** Sends Facebook's standard events, such as a purchase. All others are custom events. */
export const toFacebook = emitterTo(IS_FACEBOOK_ANALYTICS_DISABLED, facebookEvents.logStandardEvent);
export const toFacebookCustom = emitterTo(IS_FACEBOOK_ANALYTICS_DISABLED, facebookEvents.logEvent);
/** Adds a product to Facebook's catalogue, which its ads use. */
export const toFacebookCatalogue = emitterTo(IS_FACEBOOK_ANALYTICS_DISABLED, facebookEvents.logProductItem);

/** Sends TikTok's shop events, which list products. Its standard events, such as a search, don't. */
export const toTikTok = emitterTo(IS_TIKTOK_ANALYTICS_DISABLED, tikTokBusiness.trackContentEvent);
export const toTikTokStandard = emitterTo(IS_TIKTOK_ANALYTICS_DISABLED, tikTokBusiness.trackEvent);
export const toTikTokCustom = emitterTo(IS_TIKTOK_ANALYTICS_DISABLED, tikTokBusiness.trackCustomEvent);

export const toAppsFlyer = emitterTo(IS_APPSFLYER_ANALYTICS_DISABLED, appsFlyer.logEvent);

/** OneSignal is never switched off, not even in a staging build. */
export const toOneSignalTags = emitterTo(false, addOneSignalTags);
export const toOneSignalOutcome = emitterTo(false, addOneSignalOutcome);
