import { SPECIALIST_IDS, type SpecialistId, specialists } from '@/base/specialists';
import type { BuildKey } from '@/platform/buildConfig/bundledSettings';
import { PERIOD_BATCH_KEY } from '../functions/periodTracker/periodState';
import { route } from '../http/router';
import { DEMO_PHONE } from '../world/accounts';
import type { Country } from '../world/world';

/** The ids of the specialists' applications at the chat service are their own ids, with hyphens. */
const specialistAppIds = Object.fromEntries(
  SPECIALIST_IDS.map((id) => [specialists[id].setting, id.replaceAll('_', '-')]),
) as Record<(typeof specialists)[SpecialistId]['setting'], string>;

/** The settings of a browser build. All services have the page's own origin, and the keys are invented. */
export const settingsOf = (country: Country, origin: string): Record<BuildKey, string> => ({
  ENV: country,
  LOCALE: country,
  API_URL: origin,
  SITE_URL: origin,
  SHOP_DOMAIN_TH: origin,
  SHOP_DOMAIN_ID: origin,
  GEOCODING_URL: origin,
  YOUTUBE_URL: origin,
  YOUTUBE_PICTURES_URL: origin,
  GOOGLE_MAPS_API_KEY: 'sandbox-maps',
  GOOGLE_CLOUD_FUNCTIONS_BASE_URL: `${origin}/functions`,
  EHR_FUNCTIONS_BASE_URL: `${origin}/ehr`,
  QUIZ_DATA_URL: `${origin}/quiz-data`,
  TAVORO_CDN_URL: `${origin}/cdn`,
  PERIOD_TRACKER_BATCH_KEY: PERIOD_BATCH_KEY,
  SALON_OWNER_FORM_LINK: `${origin}/c/salon-owners`,
  SALON_SLACK_WEBHOOK_URL: `${origin}/salon-log`,
  SHORT_URL_DOMAIN: `${origin}/s`,
  CHAT_PICTURES_HOST: `pictures.${new URL(origin).host}`,
  SERVER_SECRET_KEY: origin,

  ONESIGNAL_ANDROID_KEY: 'sandbox-onesignal',
  SENTRY_DSN: 'https://sandbox@errors.example/1',
  POST_HOG_KEY: 'sandbox-posthog',
  POST_HOG_HOST: origin,
  TIKTOK_ANDROID_APP_ID: 'sandbox-tiktok',
  TIKTOK_ANDROID_SECRET_KEY: 'sandbox-tiktok-secret',
  APPSFLYER_DEV_KEY: 'sandbox-appsflyer',

  SENDBIRD_APP_ID: 'ruvo',
  ...specialistAppIds,
  SENDBIRD_APP_ID_EHR: 'ehr',

  ONELINK_HOST_TH: 'tavoro-th.onelink.example',
  ONELINK_HOST_ID: 'tavoro-id.onelink.example',
  BRANCH_HOST_TH: 'tavoro-th.branch.example',
  BRANCH_HOST_ID: 'tavoro-id.branch.example',
  FACEBOOK_APP_ID: 'sandbox-facebook',
  REVIEW_PLACE_ID: 'sandbox-place',
  DEMO_PHONE,
  LINE_ACCOUNT: '@tavoro',
  LINE_ACCOUNT_VUDUZA: '@vuduza',
  LINE_WEB_LINK_HOST: 'line.me',
  WHATSAPP_PHONE: '628110000001',
  WHATSAPP_PHONE_ID: '628110000002',
  MEROLIN_TERMS_LINK: `${origin}/c/merolin-terms`,
});

export const buildConfigRoutes = [
  route('GET', '/config.js', ({ world, url }) => {
    const settings = JSON.stringify(settingsOf(world.country, url.origin), null, 2);
    return new Response(`globalThis.tavoroConfig = ${settings};\n`, {
      headers: { 'content-type': 'text/javascript; charset=utf-8', 'cache-control': 'no-store' },
    });
  }),
];
