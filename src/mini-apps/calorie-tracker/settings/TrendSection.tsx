import { endOfDay } from 'date-fns/endOfDay';
import { subDays } from 'date-fns/subDays';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { LineChart } from '@/elements/charts/LineChart';
import { Heading } from '@/elements/Heading';
import { Loader } from '@/elements/Loader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { showAlert } from '@/platform/alerts/showAlert';
import { formatAmount, NUTRIENTS, type NutrientKey } from '../amounts';
import { useCalorieTrackerAvailableDates, usePeriodTotals } from '../api/totals';
import { DietReportCard } from '../report/DietReportCard';
import { ChoiceRow } from './ChoiceRow';
import { useTargets } from './targets';
import { TREND_DAYS, trendPoints } from './trendPoints';

const Message = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.message}>
    <Text text={title} weight="semibold" textAlign="center" />
    <Text text={text} size="sm" variant="secondary" textAlign="center" />
  </View>
);

const Legend = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.legend}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text text={text} size="xs" />
  </View>
);

/** A chart with the daily amounts of one nutrient, and a card that offers a report. */
export const TrendSection = ({ userId }: { userId: string }) => {
  const { i18n, t } = useI18n('calories');
  const today = useToday();
  const [chosen, setChosen] = useState<NutrientKey>('calories');
  const { data: targets } = useTargets();
  const days = useCalorieTrackerAvailableDates(
    userId,
    toIsoDay(subDays(today, TREND_DAYS)),
    endOfDay(today).toISOString(),
  );
  const dates = days.data;
  const totals = usePeriodTotals(userId, chosen, dates);

  const points = trendPoints(today, totals.data, chosen, i18n);
  const known = points.flatMap(({ value, ...day }) => (value === null ? [] : [{ ...day, value }]));
  const { unit } = NUTRIENTS.find(({ key }) => key === chosen) ?? NUTRIENTS[0];
  const target = targets?.[chosen] ?? 0;
  const options = NUTRIENTS.map(({ key, sign }) => ({
    label: `${sign}  ${t(`nutrient.${key}`)}`,
    value: key,
  }));
  const name = options.find(({ value }) => value === chosen)?.label ?? '';

  const showPoint = (index: number) => {
    const point = points[index];
    if (!point) return;
    const lines = [`${t('actual')}: ${formatAmount(point.value ?? undefined, unit)}`];
    if (target) lines.push(`${t('recommended')}: ${formatAmount(target, unit)}`);
    showAlert(`${name} - ${point.formattedDate}`, lines.join('\n'));
  };

  const isRead = dates !== undefined && totals.data !== undefined;
  const failed = isRead ? undefined : [days, totals].find(({ isError }) => isError);

  const content = () => {
    if (failed) return <NotLoaded onRetry={failed.refetch} />;
    if (!isRead) {
      return (
        <View style={styles.message}>
          <Loader />
          <Text text={t('loading_chart')} size="sm" variant="secondary" />
        </View>
      );
    }
    if (dates.length === 0) {
      return <Message title={t('no_trend')} text={t('start_tracking')} />;
    }
    return (
      <>
        <LineChart
          name={t(`nutrient.${chosen}`)}
          points={points.map(({ formattedDate: label, value }) => ({ label, value }))}
          target={target}
          format={(value) => formatAmount(value, unit)}
          formatTick={(value) => value.toFixed(chosen === 'calories' ? 0 : 1)}
          onPressPoint={showPoint}
        />
        <View style={styles.legends}>
          <Legend color={colors.fillBrand} text={t('actual_intake')} />
          {target > 0 && (
            <Legend color={colors.fillError} text={`${t('recommended')} (${formatAmount(target, unit)})`} />
          )}
        </View>
        <Text text={t('tap_point')} size="xs" variant="secondary" textAlign="center" />
      </>
    );
  };

  return (
    <View style={styles.section}>
      <Heading text={t('trend')} size="lg" weight="bold" />
      <ChoiceRow
        label={t('select_nutrient')}
        title={t('select_nutrient_title')}
        options={options}
        value={chosen}
        onOpen={() => captureAnalyticsEvent('calorie_tracker_config_menu_last_14day_trend_macro_dropdown_select')}
        onChange={setChosen}
      />
      {content()}
      <DietReportCard
        userId={userId}
        isReady={isRead || failed !== undefined}
        chartData={known}
        selectedMacro={chosen}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 12 },
  message: { minHeight: 160, alignItems: 'center', justifyContent: 'center', gap: 6 },
  legends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
