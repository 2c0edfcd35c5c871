import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { DatePickerModal } from '@/elements/inputs/date/DatePickerModal';
import { useVisitState } from '@/elements/visit/useVisitState';
import type { NotificationSettings } from '../api/airQualityApiClient';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';
import { AlertRow } from './AlertRow';
import { ThresholdSlider } from './ThresholdSlider';

const TIME = 'HH:mm';
const ANY_DAY = new Date(0);

/** The alerts about air that changes beyond a threshold. */
const CHANGES = [
  { name: 'worsening', event: 'aqi_worsening_alert', flag: 'aqiWorsening', threshold: 'aqiWorseningThreshold' },
  { name: 'improvement', event: 'aqi_improving_alert', flag: 'aqiImprovement', threshold: 'aqiImprovementThreshold' },
] as const;

type Props = { notifications: NotificationSettings; change: (part: Partial<NotificationSettings>) => void };

/** The alerts that the user can switch on, with their settings. */
export const NotificationPreferences = ({ notifications, change }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const [isPickerOpen, setPickerOpen] = useVisitState('choosing the time', false);
  const { dailyUpdates, dailyUpdateTime } = notifications;

  const track = (what: string, isOn: boolean) =>
    trackAirQuality(`configure_notifications_${what}_toggle_${isOn ? 'on' : 'off'}`, toNullableProperties(properties));

  return (
    <>
      <Heading text={t('alerts.preferences')} size="lg" />
      <AlertRow
        label={t('alerts.daily')}
        text={t('alerts.daily_text')}
        value={dailyUpdates}
        onChange={(isOn) => {
          track('daily_updates', isOn);
          change({ dailyUpdates: isOn });
        }}
      >
        <Button
          text={dailyUpdateTime}
          aria-label={`${t('alerts.daily_time')}, ${dailyUpdateTime}`}
          variant="light_flat"
          fullWidth={false}
          style={styles.time}
          onPress={() => setPickerOpen(true)}
        />
      </AlertRow>
      {CHANGES.map(({ name, event, flag, threshold }) => (
        <AlertRow
          key={name}
          label={t(`alerts.${name}`)}
          text={t(`alerts.${name}_text`)}
          value={notifications[flag]}
          onChange={(isOn) => {
            track(event, isOn);
            change({ [flag]: isOn });
          }}
        >
          <ThresholdSlider
            name={t(`alerts.${name}_text`)}
            value={notifications[threshold]}
            onChange={(value) => change({ [threshold]: value })}
          />
        </AlertRow>
      ))}
      <DatePickerModal
        visible={isPickerOpen}
        mode="time"
        title={t('alerts.daily_time')}
        date={parse(dailyUpdateTime, TIME, ANY_DAY)}
        onConfirm={(time) => change({ dailyUpdateTime: format(time, TIME) })}
        onClose={() => setPickerOpen(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({ time: { alignSelf: 'flex-start', minWidth: 96 } });
