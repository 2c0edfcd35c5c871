import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { nextHour, useNow } from '@/base/time/useNow';
import { Icon } from '@/elements/Icon';
import { PlainList } from '@/elements/lists/PlainList';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useDragStart } from '@/platform/lists/useDragStart';
import type { AirReading, ForecastHour } from '../api/airQualityApiClient';
import { formatOneDecimal, formatWhole, windArrowStyle } from '../scale/formatValue';
import { trackAirQuality, useEventProperties } from '../trackAirQuality';
import { AqiBadge } from './AqiBadge';
import { getWeatherEmoji } from './getWeatherEmoji';
import { type HourColumn, hourColumns } from './hourColumns';

const DayLine = ({ day }: { day: string }) => (
  <View style={styles.newDay}>
    <View style={styles.line} />
    <View style={styles.day}>
      <Text text={day} size="xs" weight="medium" variant="secondary" />
    </View>
    <View style={styles.line} />
  </View>
);

const Column = ({ hour, isNow, time, newDay }: HourColumn) => {
  const { t } = useI18n('aqi');
  const { aqi, weatherIcon, rainProbability = 0, temperature, windDirection, windSpeed, humidity } = hour;
  return (
    <>
      {newDay && <DayLine day={newDay} />}
      <View style={styles.column}>
        <Text
          text={isNow ? t('now') : time}
          size="sm"
          weight={isNow ? 'bold' : 'regular'}
          variant={isNow ? 'brand' : 'secondary'}
        />
        <AqiBadge aqi={aqi} />
        <View style={styles.weather}>
          <Text text={getWeatherEmoji(weatherIcon)} size="xxl" />
          {rainProbability > 0 && <Text text={formatWhole(rainProbability, '%')} size="xs" variant="brand" />}
        </View>
        <Text text={formatWhole(temperature, '°')} size="lg" weight="semibold" />
        <View style={styles.arrow}>
          {windDirection !== undefined && (
            <Icon name="navigationArrow" size={16} variant="secondary" style={windArrowStyle(windDirection)} />
          )}
        </View>
        <View style={styles.speed}>
          <Text text={formatOneDecimal(windSpeed)} size="sm" />
          <Text text={t('kmh')} size="xxss" variant="secondary" />
        </View>
        <View style={styles.humidity}>
          <Icon name="droplets" size={16} color={colors.textBrand} />
          <Text text={formatWhole(humidity, '%')} size="xs" />
        </View>
      </View>
    </>
  );
};

type Props = { hours: ForecastHour[]; air: AirReading };

/** The next two days, hour by hour. */
export const HourlyForecast = ({ hours, air }: Props) => {
  const properties = useEventProperties();
  const time = useNow(nextHour).toISOString();
  const drag = useDragStart(() => trackAirQuality('hourly_forecast_widget_swipe', properties));
  const { temperature, humidity, windSpeed, windDirection } = air.weather ?? {};
  const now = { time, aqi: air.aqi, temperature, humidity, windSpeed, windDirection };
  return (
    <View style={styles.card}>
      <PlainList
        {...drag}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={hourColumns(hours, now)}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={7}
        renderItem={({ item }) => <Column {...item} />}
        contentContainerStyle={styles.strip}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: colors.fillLight },
  strip: { paddingHorizontal: 8, paddingVertical: 14 },
  column: { alignItems: 'center', gap: 8, width: moderateScale(62) },
  // A fixed height, as only some hours have a chance of rain.
  weather: { alignItems: 'center', height: moderateScale(48) },
  arrow: { height: 16 },
  speed: { alignItems: 'center' },
  humidity: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  newDay: { alignItems: 'center', gap: 6, width: moderateScale(44) },
  line: { flex: 1, width: 1, backgroundColor: colors.borderDefault },
  day: { paddingHorizontal: 7, paddingVertical: 3, borderRadius: 10, backgroundColor: colors.fillPrimary },
});
