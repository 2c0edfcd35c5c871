import { Dimensions } from 'react-native';
import { buildConfig } from '@/platform/buildConfig/buildConfig';
import { COUNTRY, country } from './country';
import { languageOf } from './texts/languages';

/** Constants from the build's settings, fixed while the app runs. Those that differ by country are in `country.ts`. */

export const ENV = buildConfig.ENV;

const setting = (value: string | undefined) => value ?? '';

export const API_URL = setting(buildConfig.API_URL);
export const SITE_URL = buildConfig.SITE_URL;
export const LOCALE = languageOf(buildConfig.LOCALE);
export const ONESIGNAL_KEY = setting(buildConfig.ONESIGNAL_ANDROID_KEY);
export const SENTRY_DSN = buildConfig.SENTRY_DSN;
export const POST_HOG_KEY = buildConfig.POST_HOG_KEY;
export const POST_HOG_HOST = buildConfig.POST_HOG_HOST || 'https://us.i.posthog.com';
export const SENDBIRD_APP_ID = buildConfig.SENDBIRD_APP_ID ?? 'APP_ID';
export const SENDBIRD_APP_ID_EHR = setting(buildConfig.SENDBIRD_APP_ID_EHR);
export const TIKTOK_ANDROID_APP_ID = setting(buildConfig.TIKTOK_ANDROID_APP_ID);
export const TIKTOK_ANDROID_SECRET_KEY = setting(buildConfig.TIKTOK_ANDROID_SECRET_KEY);
export const APPSFLYER_DEV_KEY = setting(buildConfig.APPSFLYER_DEV_KEY);
export const GOOGLE_CLOUD_FUNCTIONS_BASE_URL = setting(buildConfig.GOOGLE_CLOUD_FUNCTIONS_BASE_URL);
export const EHR_FUNCTIONS_BASE_URL = setting(buildConfig.EHR_FUNCTIONS_BASE_URL);
export const QUIZ_DATA_URL = setting(buildConfig.QUIZ_DATA_URL);
/** Allows the app to request new predictions from the period tracker's service. */
export const PERIOD_TRACKER_BATCH_KEY = setting(buildConfig.PERIOD_TRACKER_BATCH_KEY);
/** The form where salon owners ask to be listed. */
export const SALON_OWNER_FORM_LINK = setting(buildConfig.SALON_OWNER_FORM_LINK);
export const SALON_SLACK_WEBHOOK_URL = setting(buildConfig.SALON_SLACK_WEBHOOK_URL);
export const GOOGLE_MAPS_API_KEY = setting(buildConfig.GOOGLE_MAPS_API_KEY);
export const GEOCODING_URL = buildConfig.GEOCODING_URL || 'https://maps.googleapis.com';
export const YOUTUBE_URL = buildConfig.YOUTUBE_URL || 'https://www.youtube.com';
export const YOUTUBE_PICTURES_URL = buildConfig.YOUTUBE_PICTURES_URL || 'https://i.ytimg.com';
export const TAVORO_CDN_URL = setting(buildConfig.TAVORO_CDN_URL);
/** The name of the keychain's entry for the session. Not a secret. */
export const KEYCHAIN_SERVICE = buildConfig.SERVER_SECRET_KEY || 'http://localhost';

export const IS_STAGING = API_URL.includes('staging.');
export const IS_DEV = __DEV__;
export const IS_TEST = typeof process !== 'undefined' && process.env.JEST_WORKER_ID !== undefined;

export const IS_POST_HOG_DISABLED = IS_STAGING || IS_TEST || !POST_HOG_KEY;
export const IS_FACEBOOK_ANALYTICS_DISABLED = IS_STAGING || IS_TEST;
export const IS_TIKTOK_ANALYTICS_DISABLED = IS_STAGING || IS_TEST;
export const IS_APPSFLYER_ANALYTICS_DISABLED = IS_STAGING || IS_TEST || !APPSFLYER_DEV_KEY || !country.hasShop;

export const CURRENCY = country.currency;
export const MESSENGER = country.messenger;
export const LINKING_PREFIX = country.linkScheme;

/** The shop sites, with scheme and host. Either app may receive a link to the other country's site. */
export const SHOP_DOMAINS = { th: setting(buildConfig.SHOP_DOMAIN_TH), id: setting(buildConfig.SHOP_DOMAIN_ID) };
export const SHOP_DOMAIN = SHOP_DOMAINS[COUNTRY];
export const PREFIXES = [LINKING_PREFIX, SHOP_DOMAIN].filter(Boolean);

export const ONELINK_HOSTS = [setting(buildConfig.ONELINK_HOST_TH), setting(buildConfig.ONELINK_HOST_ID)];
export const BRANCH_HOSTS = [setting(buildConfig.BRANCH_HOST_TH), setting(buildConfig.BRANCH_HOST_ID)];

export const ANDROID_APP_ID = country.androidAppId;
export const APP_LINK = `https://play.google.com/store/apps/details?id=${ANDROID_APP_ID}&hl=us`;
export const REVIEW_LINK = country.hasShop
  ? `https://search.google.com/local/writereview?placeid=${setting(buildConfig.REVIEW_PLACE_ID)}`
  : '';

const sitePage = (slug: string) => `${SITE_URL}/c/${slug}`;

export const TERMS_LINK = sitePage({ th: 'tavoro-terms-of-service', id: 'syarat-dan-ketentuan-tavoro' }[COUNTRY]);
export const PRIVACY_LINK = sitePage({ th: 'privacy-policy-tavoro', id: 'kebijakan-privasi-tavoro' }[COUNTRY]);
export const REWARDS_LINK = sitePage('reward');
export const ABOUT_US_LINK = sitePage('about-us-tavoro');
export const POLICIES_LINK = sitePage('policies');
export const OFFLINE_DISCLAIMER_LINK = sitePage('tavoro-go-exclusion-list');

export const { width: DEVICE_WIDTH, height: DEVICE_HEIGHT } = Dimensions.get('window');

/** Class of elements on the website's pages that the app hides. */
export const HIDE_ELEMENT_CLASSNAME = 'in-app__hide';
export const DEMO_PHONE = setting(buildConfig.DEMO_PHONE);
export const SHORT_URL_DOMAIN = setting(buildConfig.SHORT_URL_DOMAIN);
/** Host of the pictures that the support team sends in the chat. */
export const CHAT_PICTURES_HOST = setting(buildConfig.CHAT_PICTURES_HOST);
export const WHATSAPP_PHONE_ID = setting(buildConfig.WHATSAPP_PHONE_ID);
export const MEROLIN_TERMS_LINK = setting(buildConfig.MEROLIN_TERMS_LINK);
export const AQI_POLLING_CONFIG = { MAX_ATTEMPTS: 60, INTERVAL_MS: 5000 };
/** Seconds. */
export const MIN_RECORDING_DURATION = 15;
export const MAX_RECORDING_DURATION = 30;
export const PERIOD_TRACKER_IMAGE_BASE_URL = `${TAVORO_CDN_URL}/period-tracker-mini-app`;
export const FACE_SKIN_SCANNER_IMAGE_BASE_URL = `${TAVORO_CDN_URL}/face-skin-scanner-mini-app`;

/** The LINE app opens links to this host. */
export const LINE_WEB_LINK_HOST = buildConfig.LINE_WEB_LINK_HOST || 'line.me';

export type ChatLinkKind = 'tavoro_chat' | 'vuduza_chat';

/** The link to the shop's messenger chat, without the message: callers append it, URL-encoded. */
export const getChatLink = (kind: ChatLinkKind = 'tavoro_chat') => {
  const lineAccount = kind === 'vuduza_chat' ? buildConfig.LINE_ACCOUNT_VUDUZA : buildConfig.LINE_ACCOUNT;
  return MESSENGER === 'LINE'
    ? `https://${LINE_WEB_LINK_HOST}/R/oaMessage/${encodeURIComponent(setting(lineAccount))}/?`
    : `whatsapp://send?phone=${setting(buildConfig.WHATSAPP_PHONE)}&text=`;
};
