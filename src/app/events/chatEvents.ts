import { viewCounter } from '@/app/analytics/viewCounter';
import { IS_TIKTOK_ANALYTICS_DISABLED } from '@/app/config';
import { tikTokBusiness } from '@/platform/tiktok/tikTokBusiness';
import { emitterTo } from './emitter';
import { toAppsFlyer, toFacebookCustom } from './services';

/** A press that opens a chat: the in-app one is internal, the messenger's external. */

export const logFacebookChat = toFacebookCustom(() => ['fb_mobile_chat']);

export const logTikTokChat = emitterTo(
  IS_TIKTOK_ANALYTICS_DISABLED,
  tikTokBusiness.trackCustomEvent,
)(() => ['mobile_chat']);

export const logAppsFlyerInternalChat = toAppsFlyer(() => ['qx_open_internal_chat', {}]);

export const logAppsFlyerExternalChat = toAppsFlyer(() => ['qx_open_external_chat', {}]);

export const incrementExternalChatCount = viewCounter('onesignal_external_chat_count', 'qx_open_external_chat');
