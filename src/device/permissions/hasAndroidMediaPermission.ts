import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { device } from '@/platform/device/device';
import { openAppSettings } from '@/platform/links/links';
import { requestPermission } from '@/platform/permissions/permissions';

/** From Android 10 on an app may add pictures without asking. */
const FREE_FROM = 29;

/** Whether a picture may be saved on the phone. A refusal shows the way to the settings. */
export const hasAndroidMediaPermission = async () => {
  if (device.apiLevel >= FREE_FROM) return true;
  if ((await requestPermission('write_storage')) === 'granted') return true;
  showAlert(i18n.t('permissions.permission_error'), i18n.t('permissions.gallery_blocked'), [
    { text: i18n.t('buttons.got_it'), onPress: openAppSettings },
  ]);
  return false;
};
