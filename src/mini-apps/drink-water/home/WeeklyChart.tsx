import { StyleSheet, View } from 'react-native';
import { isKnown } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { BarChart } from '@/elements/charts/BarChart';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { WeeklyStat } from '../api/waterReminderApiClient';
import { axisTicks, formatTick } from './chartScale';

const CHART_HEIGHT = moderateScale(160);

type Props = { data: WeeklyStat[]; targetMl: number };

/** A bar for each day, in the service's order. */
export const WeeklyChart = ({ data, targetMl }: Props) => {
  const { t, lang } = useI18n('drink_water_reminder');
  if (data.length === 0) {
    return (
      <View style={styles.empty}>
        <Text text={t('no_data')} weight="semibold" textAlign="center" />
        <Text text={t('start_logging')} size="sm" variant="secondary" textAlign="center" />
      </View>
    );
  }
  const points = data.map(({ formattedDate: label = '', totalMl }) => ({
    label,
    value: isKnown(totalMl) ? totalMl : null,
  }));
  const ml = new Intl.NumberFormat(lang).format(targetMl);
  return (
    <View style={styles.chart}>
      <View aria-hidden style={styles.legend}>
        <View style={styles.entry}>
          <View style={styles.dot} />
          <Text text={t('daily_intake')} size="xs" />
        </View>
        <View style={styles.entry}>
          <View style={styles.line} />
          <Text text={t('target_ml', { ml })} size="xs" />
        </View>
      </View>
      <BarChart
        name={t('daily_water_intake_ml')}
        points={points}
        target={targetMl}
        ticks={axisTicks(
          points.map(({ value }) => value ?? 0),
          targetMl,
        )}
        formatTick={formatTick}
        height={CHART_HEIGHT}
        style={styles.plot}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { height: moderateScale(180), alignItems: 'center', justifyContent: 'center', gap: 4 },
  chart: { gap: 10 },
  // Keeps today's bar clear of the floating "plus" button.
  plot: { paddingRight: moderateScale(40) },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.gradientCategoryTagsPrimaryStart },
  line: { width: 16, height: 2, backgroundColor: colors.fillError },
});
