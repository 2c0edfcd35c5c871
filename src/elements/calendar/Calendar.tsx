import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { HitSlop } from '../HitSlop';
import { Text } from '../Text';
import { colors } from '../theme';
import { useVisitState } from '../visit/useVisitState';
import { CalendarArrow } from './CalendarArrow';
import { CalendarDay } from './CalendarDay';
import { type DayRecord, monthAfter, toDayRecord, weeksOf } from './month';

type Props = {
  /** "yyyy-MM-dd", the first and the last day that can be pressed. */
  minDate?: string;
  maxDate?: string;
  /** Keys are "yyyy-MM-dd". */
  markedDates?: Record<string, { selected?: boolean; disableTouchEvent?: boolean }>;
  disableArrowLeft?: boolean;
  disableArrowRight?: boolean;
  onDayPress?: (day: DayRecord) => void;
  /** Called with the first day of the month that is now shown. */
  onMonthChange?: (month: DayRecord) => void;
};

/** Shows one month at a time, first the current one. */
export const Calendar = ({
  minDate = '',
  maxDate = '9999',
  markedDates = {},
  disableArrowLeft,
  disableArrowRight,
  onDayPress,
  onMonthChange,
}: Props) => {
  const { i18n } = useI18n();
  const today = toDayRecord(useToday());
  const [month, setMonth] = useVisitState('calendar', () => monthAfter(today, 0));

  const title = `${i18n.t('calendar.month_names')[month.month - 1]} ${month.year}`;

  const changeMonth = (steps: number) => {
    const next = monthAfter(month, steps);
    setMonth(next);
    onMonthChange?.(next);
  };

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-label={i18n.t('calendar.previous_month')}
          disabled={disableArrowLeft}
          onPress={() => changeMonth(-1)}
        >
          <HitSlop />
          <CalendarArrow direction="left" disabled={disableArrowLeft} />
        </Pressable>
        <Text text={title} weight="medium" style={styles.title} role="heading" />
        <Pressable
          role="button"
          aria-label={i18n.t('calendar.next_month')}
          disabled={disableArrowRight}
          onPress={() => changeMonth(1)}
        >
          <HitSlop />
          <CalendarArrow direction="right" disabled={disableArrowRight} />
        </Pressable>
      </View>
      <View style={styles.week}>
        {i18n.t('calendar.day_names').map((name) => (
          <Text key={name} text={name} textAlign="center" style={styles.dayName} />
        ))}
      </View>
      {weeksOf(month).map((week, row) => (
        <View key={row} style={styles.week}>
          {week.map((date, column) => {
            if (!date) return <View key={column} style={styles.gap} />;
            const marking = markedDates[date.dateString];
            const isOutside = date.dateString < minDate || date.dateString > maxDate;
            return (
              <CalendarDay
                key={column}
                name={`${date.day} ${title}`}
                date={date}
                isMarked={Boolean(marking?.selected)}
                isToday={date.dateString === today.dateString}
                disabled={isOutside || Boolean(marking?.disableTouchEvent)}
                onPress={(day) => onDayPress?.(day)}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  calendar: { backgroundColor: colors.fillLight },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 10 },
  title: { fontSize: 16, lineHeight: 22.4 },
  week: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: 2 },
  dayName: { width: 44, flexShrink: 1, fontSize: 14 },
  gap: { width: 44, flexShrink: 1 },
});
