import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useBlockClosing, useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';
import type { AlertChoices } from './choices';
import { saveAlerts } from './saveAlerts';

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

/** Saves the alert settings. The window closes when the user confirms the message about it. */
export const useSaveAlerts = (owner: string, choices: AlertChoices) => {
  const { i18n, t } = useI18n('aqi');
  const properties = useEventProperties();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  useBlockClosing(isBusy);

  const showAlertInFront = (title: TextKey, text: string, onPress?: () => void) =>
    visit.runWhenInFront(() => showAlert(i18n.t(title) as string, text, [{ text: i18n.t('buttons.ok'), onPress }]));

  const save = async () => {
    const { outcome, place } = await saveAlerts(owner, choices, (name) =>
      showAlertInFront('aqi.alerts.no_place', t('alerts.no_place_text', { place: name })),
    );
    if (outcome === 'user_changed') return;
    trackAirQuality('configure_notifications_save_settings_button_click', {
      ...toNullableProperties(properties),
      ...eventOf(choices),
    });

    if (outcome === 'phone_full') return showAlertInFront('texts.oops', t('alerts.not_kept'));
    if (outcome === 'phone_only') return showAlertInFront('aqi.alerts.only_here', t('alerts.only_here_text'));
    if (!place) return showAlertInFront('aqi.alerts.complete', t('alerts.saved'), visit.close);
    const isSilent = !choices.isPushOn && !choices.sms.isOn && !choices.email.isOn;
    const text = t('alerts.saved_for', { place: place.name });
    showAlertInFront('aqi.alerts.complete', isSilent ? `${text}\n\n${t('alerts.no_channel')}` : text, visit.close);
  };

  return { save: () => run(save), isSaving: isBusy };
};
