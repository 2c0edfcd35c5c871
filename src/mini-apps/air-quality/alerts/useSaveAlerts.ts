import { useGeolocation } from '@/api/session/geolocation';
import { country } from '@/base/country';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useHold, useVisit } from '@/elements/visit/Place';
import { isHealthUser } from '@/health/healthUser';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { captureAirEvent, orNull, useAirFacts } from '../airFacts';
import { type AlertPlace, airClient } from '../api/airClient';
import { fallbackCity } from '../useAirPlace';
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

/** Keeps what was chosen and subscribes to it. Its window closes when the person has read that. */
export const useSaveAlerts = (owner: string, choices: AlertChoices) => {
  const { userId } = choices;
  const { i18n, lang: language } = useI18n();
  const facts = useAirFacts();
  const { data: known } = useGeolocation();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  useHold(isBusy);

  const tell = (title: TextKey, text: string, onPress?: () => void) =>
    visit.goOn(() => showAlert(i18n.t(title) as string, text, [{ text: i18n.t('buttons.ok'), onPress }]));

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

  const findPlace = async () => {
    const place = await readAlertPlace(known?.location);
    if (place) return place;
    const { name, latitude: lat, longitude: lon } = { ...country.city, name: fallbackCity(i18n) };
    tell('aqi.alerts.no_place', i18n.t('aqi.alerts.no_place_text', { place: name }));
    return { lat, lon, name };
  };

  const save = async () => {
    const { outcome, place } = await saveAlerts({
      readPlace: wantsAlerts(choices) ? findPlace : undefined,
      isHere: () => isHealthUser(owner),
      keep: () => keepChoices(owner, choices),
      send,
      sendRest,
    });
    if (outcome === 'left') return;
    captureAirEvent('configure_notifications_save_settings_button_click', { ...orNull(facts), ...eventOf(choices) });

    if (outcome === 'not_kept') return tell('texts.oops', i18n.t('aqi.alerts.not_kept'));
    if (outcome === 'only_here') return tell('aqi.alerts.only_here', i18n.t('aqi.alerts.only_here_text'));
    const text = place ? i18n.t('aqi.alerts.saved_for', { place: place.name }) : i18n.t('aqi.alerts.saved');
    tell('aqi.alerts.complete', text, visit.close);
  };

  return { save: () => run(save), isSaving: isBusy };
};
