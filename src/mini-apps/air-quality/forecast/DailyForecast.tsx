import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { parseDateTime } from '@/base/time/parseDateTime';
import { Icon } from '@/elements/Icon';
import { SegmentedControl } from '@/elements/progress/SegmentedControl';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useDragStart } from '@/platform/lists/useDragStart';
import type { ForecastDay } from '../api/airQualityApiClient';
import { formatOneDecimal, formatWhole, windArrowStyle } from '../scale/formatValue';
import { trackAirQuality, useEventProperties } from '../trackAirQuality';
import { AqiBadge } from './AqiBadge';
import { getWeatherEmoji } from './getWeatherEmoji';

const Row = ({ day, isFirst }: { day: ForecastDay; isFirst: boolean }) => {
  const { t, lang } = useI18n('aqi');
  const date = parseDateTime(day.day);
  const formatDate = (pattern: string) => (date ? formatDay(date, lang, pattern) : '---');
  const { rainProbability = 0, max, min, windDirection, windSpeed, humidity } = day;
  return (
    <View style={[styles.row, !isFirst && styles.ruled]}>
      <View style={styles.day}>
        <Text text={isFirst ? t('today') : formatDate('EEE')} size="sm" weight="semibold" numberOfLines={1} />
        <Text text={formatDate('MMM d')} size="xs" variant="secondary" numberOfLines={1} />
      </View>
      <AqiBadge aqi={day.avg} />
      <View style={styles.weather}>
        <Text text={getWeatherEmoji(day.weatherIcon)} size="xxl" />
        {rainProbability > 0 && <Text text={formatWhole(rainProbability, '%')} size="xxss" variant="brand" />}
      </View>
      <View style={styles.temperatures}>
        <Text text={formatWhole(max, '°')} weight="semibold" />
        <Text text={formatWhole(min, '°')} variant="secondary" />
      </View>
      <View style={styles.wind}>
        {windDirection !== undefined && (
          <Icon name="navigationArrow" size={16} variant="secondary" style={windArrowStyle(windDirection)} />
        )}
        <View>
          <Text text={formatOneDecimal(windSpeed)} size="xs" />
          <Text text={t('kmh')} size="xxss" variant="secondary" />
        </View>
      </View>
      <View style={styles.humidity}>
        <Icon name="droplets" size={16} color={colors.textBrand} />
        <Text text={formatWhole(humidity, '%')} size="xs" />
      </View>
    </View>
  );
};

const SPANS = { '3d': 3, '7d': 7 };

type Span = keyof typeof SPANS;

/** A table of the next days. It scrolls sideways on narrow screens. */
export const DailyForecast = ({ days }: { days: ForecastDay[] }) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const [span, setSpan] = useState<Span>('3d');
  const drag = useDragStart(() => trackAirQuality('daily_forecast_widget_swipe', properties));

  const choose = (chosen: Span) => {
    setSpan(chosen);
    trackAirQuality('daily_forecast_widget_toggle', { toggle_value: chosen, ...properties });
  };

  return (
    <View style={styles.card}>
      <SegmentedControl
        name={t('days')}
        options={[
          { value: '3d', text: t('days_3') },
          { value: '7d', text: t('days_7') },
        ]}
        value={span}
        onChange={choose}
        style={styles.spans}
      />
      <ScrollView {...drag} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.table}>
        <View style={styles.rows}>
          {days.slice(0, SPANS[span]).map((day, index) => (
            <Row key={index} day={day} isFirst={index === 0} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 6, paddingVertical: 14, borderRadius: 16, backgroundColor: colors.fillLight },
  spans: { alignSelf: 'flex-end', width: moderateScale(140), marginRight: 14 },
  table: { flexGrow: 1, paddingHorizontal: 14 },
  rows: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6, paddingVertical: 10 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.fillPrimary },
  day: { width: moderateScale(48) },
  weather: { alignItems: 'center', width: moderateScale(30) },
  temperatures: { flexDirection: 'row', gap: 5 },
  wind: { flexDirection: 'row', alignItems: 'center', gap: 4, width: moderateScale(54) },
  humidity: { flexDirection: 'row', alignItems: 'center', gap: 2, width: moderateScale(44) },
});
