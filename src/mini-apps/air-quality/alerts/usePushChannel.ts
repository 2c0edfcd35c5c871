import { getOneSignalId } from '@/base/analytics/getOneSignalId';
import { useI18n } from '@/base/texts/useI18n';
import { requestNotificationsPermissions } from '@/device/permissions/requestNotificationsPermissions';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { airQualityApiClient } from '../api/airQualityApiClient';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';

/** Registers this phone for the user's push alerts. If that fails, the next save tries again. */
export const saveOneSignalPlayerId = async (userId: string, language: string) => {
  const oneSignalPlayerId = await getOneSignalId();
  if (!oneSignalPlayerId) return;
  const phone = { userId, oneSignalPlayerId, platform: 'android' as const, language };
  await airQualityApiClient.post('/airQualityNotificationScheduler/save-player-id', phone).catch(reportError);
};

/** Returns a function that switches push alerts on or off. Switching on asks for the phone's permission. */
export const usePushChannel = (subscriberId: string, setOn: (isOn: boolean) => void) => {
  const { i18n, t, lang } = useI18n('aqi');
  const properties = useEventProperties();
  const visit = useVisit();

  const track = (isOn: boolean) =>
    trackAirQuality(
      `configure_notifications_channels_app_push_reminders_toggle_${isOn ? 'on' : 'off'}`,
      toNullableProperties(properties),
    );

  const refuse = (title: string, text: string) => {
    setOn(false);
    visit.runWhenInFront(() => showAlert(title, text));
  };

  const turnOn = async () => {
    const permission = await requestNotificationsPermissions().catch(reportError);
    if (!permission) return refuse(i18n.t('texts.oops'), t('alerts.permission_failed'));
    if (permission !== 'granted') return refuse(t('alerts.no_permission'), t('alerts.no_permission_text'));
    track(true);
    await saveOneSignalPlayerId(subscriberId, lang);
  };

  return (isWanted: boolean) => {
    setOn(isWanted);
    if (isWanted) return turnOn();
    track(false);
  };
};
