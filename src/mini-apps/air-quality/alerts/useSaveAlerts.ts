import { useGeolocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { isHealthUser } from '@/health/healthUser';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { captureAirEvent, orNull, useAirPage } from '../AirPage';
import { type AlertPlace, airClient } from '../api/airClient';
import { type AlertChoices, channelsOf, keepChoices, wantsAlerts } from './choices';
import { readAlertPlace } from './readAlertPlace';
import { saveAlerts } from './saveAlerts';
import { savePlayerId } from './usePushChannel';

const eventOf = ({ notifications, isPushOn, sms, email }: AlertChoices) => ({
  ...(sms.to && { mobile: sms.to }),
  ...(email.to && { email: email.to }),
  app_push_notifications: isPushOn,
  sms_reminders: sms.isOn,
  email_reminders: email.isOn,
  daily_updates: notifications.dailyUpdates,
  daily_updates_time: notifications.dailyUpdateTime,
  aqi_worsening_alert: notifications.aqiWorsening,
  aqi_worsening_alert_aqi_threshold_level: notifications.aqiWorseningThreshold,
  aqi_improving_alert: notifications.aqiImprovement,
  aqi_improving_alert_aqi_threshold_level: notifications.aqiImprovementThreshold,
});

/** Keeps what was chosen and subscribes to it. */
export const useSaveAlerts = (owner: string, choices: AlertChoices, onSaved: () => void) => {
  const { userId } = choices;
  const { i18n, lang: language } = useI18n();
  const { facts } = useAirPage();
  const { data: known } = useGeolocation();
  const { run, isBusy } = useOneAtATime();

  const send = async (location: AlertPlace | undefined) => {
    const settings = { notifications: choices.notifications, channels: channelsOf(choices), location };
    const answer = await airClient
      .post('/airQualityNotificationScheduler/save-settings', { userId, settings, language })
      .catch(reportError);
    return answer?.success === true;
  };

  const sendRest = async (location: AlertPlace | undefined) => {
    if (choices.isPushOn) await savePlayerId(userId, language);
    if (!location) return;
    await airClient
      .post('/airQualityNotificationScheduler/update-user-location', { userId, location, language })
      .catch(reportError);
  };

  const save = async () => {
    const { outcome, place } = await saveAlerts({
      readPlace: wantsAlerts(choices) ? () => readAlertPlace(known?.location) : undefined,
      isHere: () => isHealthUser(owner),
      keep: () => keepChoices(owner, choices),
      send,
      sendRest,
    });
    if (outcome === 'left') return;
    captureAirEvent('configure_notifications_save_settings_button_click', { ...orNull(facts), ...eventOf(choices) });

    const ok = { text: i18n.t('buttons.ok') };
    if (outcome === 'not_kept') return showAlert(i18n.t('texts.oops'), i18n.t('aqi.alerts.not_kept'), [ok]);
    if (outcome === 'only_here') {
      return showAlert(i18n.t('aqi.alerts.only_here'), i18n.t('aqi.alerts.only_here_text'), [ok]);
    }
    const text = place ? i18n.t('aqi.alerts.saved_for', { place: place.name }) : i18n.t('aqi.alerts.saved');
    showAlert(i18n.t('aqi.alerts.complete'), text, [{ ...ok, onPress: onSaved }]);
  };

  return { save: () => run(save), isSaving: isBusy };
};
