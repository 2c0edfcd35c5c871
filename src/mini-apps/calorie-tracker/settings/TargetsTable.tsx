import { subMonths } from 'date-fns/subMonths';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { formatAmount, NUTRIENTS } from '../amounts';
import { useCalorieTrackerAvailableDates, useDayTotals } from '../api/totals';
import { formatDayName } from '../days';
import { ChoiceRow } from './ChoiceRow';
import { useTargets } from './targets';

/** Compares the daily targets with what the user ate on a chosen day. */
export const TargetsTable = ({ userId }: { userId: string }) => {
  const { i18n, t } = useI18n('calories');
  const now = useToday();
  const today = toIsoDay(now);
  const [chosen, choose] = useState<string>();
  const day = chosen ?? today;
  const { data: targets } = useTargets();
  const { data: eaten } = useDayTotals(userId, day);
  const { data: dates = [] } = useCalorieTrackerAvailableDates(userId, toIsoDay(subMonths(now, 3)), today);

  const days = dates.includes(today) ? dates : [today, ...dates];
  const nameOf = (one: string) => formatDayName(one, 'd MMMM yyyy', now, i18n);

  const head = [t('macro'), t('recommended'), nameOf(day)];
  const rows = NUTRIENTS.map(({ key, sign, unit }) => [
    `${sign} ${t(`nutrient.${key}`)}`,
    formatAmount(targets?.[key], unit),
    formatAmount(eaten?.[key], unit),
  ]);

  return (
    <View style={styles.section}>
      <Heading text={t('comparison')} size="lg" weight="bold" />
      <ChoiceRow
        label={t('compare_with')}
        title={t('select_date')}
        options={days.map((value) => ({ label: nameOf(value), value }))}
        value={day}
        onOpen={() =>
          captureAnalyticsEvent('calorie_tracker_config_menu_recommended_macros_comparison_dropdown_select')
        }
        onChange={choose}
      />
      <View role="table" style={styles.table}>
        {[head, ...rows].map((cells, row) => (
          <View key={cells[0]} role="row" style={[styles.row, row > 0 && styles.line]}>
            {cells.map((text, column) => (
              <View
                key={column}
                role={row === 0 ? 'columnheader' : 'cell'}
                style={[styles.cell, column === 1 && styles.wide, column === 2 && styles.chosen]}
              >
                <Text text={text} size="sm" weight={row === 0 ? 'bold' : 'regular'} />
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 12 },
  table: { borderWidth: 1, borderRadius: 12, borderColor: colors.borderDefault, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderTopColor: colors.borderDefault },
  cell: { flex: 1, justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 10 },
  wide: { flexGrow: 1.2 },
  chosen: { backgroundColor: colors.fillSecondary },
});
