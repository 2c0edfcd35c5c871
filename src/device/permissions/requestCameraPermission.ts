import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { openAppSettings } from '@/platform/links/links';
import { requestPermission } from '@/platform/permissions/permissions';
import { hasAndroidMediaPermission } from './hasAndroidMediaPermission';

/**
 * Asks for the permission to use the phone's camera app, and returns whether the app has it. On older phones this includes the
 * permission to save its photos. If the user refuses, an alert leads to the settings.
 */
export const requestCameraPermission = async () => {
  const status = await requestPermission('camera').catch(reportError);
  if (status === 'granted') return hasAndroidMediaPermission();
  showAlert(
    i18n.t('permissions.you_do_not_granter_camera_permissions'),
    i18n.t('permissions.go_to_phone_settings_to_enable_camera'),
    [{ text: i18n.t('buttons.got_it'), onPress: openAppSettings }],
  );
  return false;
};
