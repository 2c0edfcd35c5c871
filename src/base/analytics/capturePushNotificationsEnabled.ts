import { captureAnalyticsEvent } from './captureAnalyticsEvent';
import { getOneSignalId } from './getOneSignalId';

export const capturePushNotificationsEnabled = async () =>
  captureAnalyticsEvent('push_notifications_enabled', { onesignal_player_id: await getOneSignalId() });
