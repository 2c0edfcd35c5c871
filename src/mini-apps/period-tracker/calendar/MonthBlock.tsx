/*
 * Lays out one month as a title, a line of weekdays and a row of cells for each week. Each date is
 * looked up in `days`, and its entries determine the marker and are handed back when the cell is
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { type DayRecord, weeksOf } from '@/elements/calendar/month';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import type { PeriodEntry } from '../api/endpoints';
import { DayCell } from './DayCell';
import { markerOf } from './markerOf';
import { monthTitle } from './monthTitle';
import { MONTH_HEAD_HEIGHT, WEEK_HEIGHT } from './weekScrollOffset';

/**
 * Starts with Sunday, like the columns that `weekScrollOffset` counts with `getUTCDay`. Another
 * order here would put the wrong names above the dates.
 */
const WEEKDAYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

type Props = {
  /** The first day of the month. */
  month: DayRecord;
  days: Map<string, PeriodEntry[]>;
  onDayPress: (day: string, entries: PeriodEntry[]) => void;
};

export const MonthBlock = ({ month, days, onDayPress }: Props) => {
  const { t, lang } = useI18n('period_tracker');
  // ISO days sort as text in the order of time, for example '2026-02-28' < '2026-03-09'. That is
  // why the cells can compare plain strings below.
  const today = toIsoDay(useToday());
  const title = monthTitle(month, lang);
  return (
    <View role="region" aria-label={title}>
      <View style={styles.head}>
        <Heading text={title} size="lg" />
        <View style={styles.row}>
          {WEEKDAYS.map((weekday) => (
            <Text
              key={weekday}
              text={t(`weekdays.${weekday}`)}
              size="sm"
              variant="secondary"
              textAlign="center"
              style={styles.column}
            />
          ))}
        </View>
      </View>
      {weeksOf(month).map((week, index) => (
        <View key={index} style={[styles.row, styles.week]}>
          {week.map((date, column) => {
            // A place in the week that belongs to another month. The empty view takes up its share
            // of the width, so that the dates stay below their weekdays: March 2025 begins on a
            // Saturday, after six such places.
            if (!date) return <View key={column} style={styles.column} />;
            // With the empty list `markerOf` returns undefined, and a press is treated as one on
            // an empty day.
            const entries = days.get(date.dateString) ?? [];
            return (
              <DayCell
                key={column}
                day={date.day}
                name={`${date.day} ${title}`}
                marker={markerOf(entries)}
                isToday={date.dateString === today}
                isAhead={date.dateString > today}
                onPress={() => onDayPress(date.dateString, entries)}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
};

/**
 * `weekScrollOffset` calculates with the same two heights, so a margin or gap between the rows
 * would make it scroll to the wrong place. Unscaled, the third week begins 100 + 2 * 66 = 232
 * below the top of the month.
 */
const styles = StyleSheet.create({
  head: { height: MONTH_HEAD_HEIGHT, justifyContent: 'flex-end', gap: 14, paddingBottom: 4 },
  row: { flexDirection: 'row', gap: 4 },
  week: { height: WEEK_HEIGHT, alignItems: 'center' },
  column: { flex: 1 },
});
