/*
 * Shows three consecutive months in a sheet and turns presses on days and buttons into analytics
 * events and calls of the parent's handlers. The state `month` is the middle one of the three, and
 * the arrows move it by one month. Entries are grouped by day once for all three blocks. Each
 * month reports its top edge to `useTodayInView`, which scrolls to today's week as soon as it
 * knows where the current month begins.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { Button } from '@/elements/Button';
import { monthAfter, toDayRecord } from '@/elements/calendar/month';
import { Heading } from '@/elements/Heading';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import type { PeriodEntry } from '../api/endpoints';
import { CalendarPicture } from '../CalendarPicture';
import { entriesByDay, withoutExamples } from '../state/entryList';
import { MonthBlock } from './MonthBlock';
import { monthTitle } from './monthTitle';
import { useTodayInView } from './useTodayInView';

type Props = {
  visible: boolean;
  entries: PeriodEntry[];
  /**
   * Gets at least one entry, and no examples. Days without entries go to `onAddLogPress`.
   */
  onDayDetailsPress: (day: string, entries: PeriodEntry[]) => void;
  /** Closes the calendar, like `onDayDetailsPress`. An empty day stands for today. */
  onAddLogPress: (day: string) => void;
  onClose: () => void;
};

/**
 * `what` is the end of the event's name. Without it, the event stands for the opening of the
 * calendar.
 */
const track = (what = '', properties?: { date: string }) =>
  captureAnalyticsEvent(`period_tracker_calendar_modal_view${what}`, properties);

/** A calendar that shows three months. It opens with the months that were shown last. */
export const CalendarModal = ({ visible, entries, onDayDetailsPress, onAddLogPress, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const today = toDayRecord(useToday());
  // Zero steps turn today into the record that stands for its month. Months can therefore be
  // compared by `dateString`, and `useTodayInView` finds the current month under the same key.
  const thisMonth = monthAfter(today, 0);
  // `thisMonth` counts only for the first render. If a new month begins while the calendar is
  // mounted, `month` stays as it is until the user moves or jumps.
  const [month, setMonth] = useState(thisMonth);
  const { scrollView, scrollToToday, forgetPlaces, placeMonth } = useTodayInView(visible);

  // Runs on mounting and whenever `visible` changes. The check keeps closing from being counted as
  // a view.
  useEffect(() => {
    if (visible) track();
  }, [visible]);

  // `ofDay` comes from `days`, which has no examples: a day with nothing but an example counts as
  // empty and leads to a new entry.
  const openDay = (date: string, ofDay: PeriodEntry[]) => {
    track(ofDay.length > 0 ? '_logged_calendar_day_click' : '_empty_calendar_day_click', { date });
    if (ofDay.length > 0) onDayDetailsPress(date, ofDay);
    else onAddLogPress(date);
  };

  const addLog = () => {
    track('_add_entry_button_click');
    onAddLogPress('');
  };

  const jumpToToday = () => {
    track('_today_button_click', { date: today.dateString });
    // If other months are shown, the known positions are about to become wrong. With April in the
    // middle, March is at the top, but after the jump it is the middle one. Clearing them first
    // makes `scrollToToday` wait for the new layout instead of scrolling to the old place. If the
    // current month is already in the middle, the positions still hold and it scrolls at once.
    if (thisMonth.dateString !== month.dateString) {
      forgetPlaces();
      setMonth(thisMonth);
    }
    scrollToToday();
  };

  // Days without entries are missing from this map, so `MonthBlock` has to supply an empty list
  // for them.
  const days = entriesByDay(withoutExamples(entries));

  return (
    <ToolSheet
      ref={scrollView}
      visible={visible}
      header={
        <View style={styles.header}>
          <View style={styles.row}>
            <CalendarPicture size={moderateScale(32)} />
            <Heading text={t('calendar.month_view')} size="lg" weight="bold" style={styles.title} />
            <Pressable role="button" style={({ pressed }) => pressed && styles.pressed} onPress={jumpToToday}>
              <HitSlop />
              <LinearGradient colors={colors.gradientPinkButton} style={styles.jump}>
                <Text text={t('calendar.jump_to_today')} size="sm" weight="medium" variant="light" />
              </LinearGradient>
            </Pressable>
          </View>
          <View style={[styles.row, styles.months]}>
            <IconButton
              aria-label={i18n.t('calendar.previous_month')}
              onPress={() => setMonth((shown) => monthAfter(shown, -1))}
            >
              <Icon name="arrowLeft" />
            </IconButton>
            <Text text={monthTitle(month, lang)} weight="semibold" />
            <IconButton
              aria-label={i18n.t('calendar.next_month')}
              onPress={() => setMonth((shown) => monthAfter(shown, 1))}
            >
              <Icon name="arrowRight" />
            </IconButton>
          </View>
        </View>
      }
      footer={<Button text={t('day_details.add_entry')} size="lg" onPress={addLog} />}
      onClose={onClose}
    >
      {[-1, 0, 1].map((steps) => {
        // With April 2026 in the middle, the steps give March, April and May.
        const shown = monthAfter(month, steps);
        return (
          <View
            // With new keys all months are mounted again: browsers don't call `onLayout` for those that have only moved.
            key={`${month.dateString} ${steps}`}
            style={steps > -1 && styles.later}
            onLayout={({ nativeEvent }) => placeMonth(shown, nativeEvent.layout.y)}
          >
            <MonthBlock month={shown} days={days} onDayPress={openDay} />
          </View>
        );
      })}
    </ToolSheet>
  );
};

const styles = StyleSheet.create({
  // Wider than other headers: only the right side has to stay free, for the close button.
  header: { marginLeft: -32, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  pressed: { opacity: 0.6 },
  jump: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 50 },
  months: { justifyContent: 'space-between', marginRight: -32, paddingHorizontal: 8 },
  later: { borderTopWidth: 1, borderTopColor: colors.periodTrackerBorderLight },
});
