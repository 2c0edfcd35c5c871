import { capturePushNotificationsEnabled } from '@/base/analytics/capturePushNotificationsEnabled';
import { i18n } from '@/base/texts/i18n';
import { oneSignal } from '@/platform/onesignal/oneSignal';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';

export const requestNotificationsPermissions = async () => {
  await requestPermission('notifications', {
    title: i18n.t('permissions.allow_notifications'),
    message: i18n.t('permissions.notifications_access'),
    buttonPositive: i18n.t('buttons.ok'),
    buttonNegative: i18n.t('buttons.cancel'),
  });
  // The push service has a permission of its own. Its request may open the phone's settings, where users can allow both.
  await oneSignal.requestPermission();
  const status = await checkPermission('notifications');
  if (status === 'granted') capturePushNotificationsEnabled();
  return status;
};
