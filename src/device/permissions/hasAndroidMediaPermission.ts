import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { device } from '@/platform/device/device';
import { openAppSettings } from '@/platform/links/links';
import { requestPermission } from '@/platform/permissions/permissions';

/** The API level of Android 10. From there on apps can add pictures without a permission. */
const FREE_FROM = 29;

/**
 * Asks for the permission to save pictures on the phone, where one is needed, and returns whether the app has it. If the user
 * refuses, an alert leads to the settings.
 */
export const hasAndroidMediaPermission = async () => {
  if (device.apiLevel >= FREE_FROM) return true;
  if ((await requestPermission('write_storage')) === 'granted') return true;
  showAlert(i18n.t('permissions.permission_error'), i18n.t('permissions.gallery_blocked'), [
    { text: i18n.t('buttons.got_it'), onPress: openAppSettings },
  ]);
  return false;
};
