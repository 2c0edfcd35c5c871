/*
 * Lists what belongs to one day in a sheet, with buttons for a new entry and for the assistant.
 * `dayGroupsOf` divides the entries into groups, and each entry becomes a `DayEntry`. Every press
 * is first sent to analytics with the day's date and then handed to the parent, which does the
 * actual work.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import type { PeriodEntry } from '../api/endpoints';
import { getDisplayDate } from '../entryDisplay';
import { DayEntry } from './DayEntry';
import { dayGroupsOf } from './dayGroups';

type Props = {
  visible: boolean;
  /**
   * An ISO day such as '2026-03-09'. It goes to analytics and `onAddLogPress` unchanged and is
   * formatted only for the title.
   */
  date: string;
  entries: PeriodEntry[];
  /** This and the next two props close the window. */
  onEntryPress: (entry: PeriodEntry) => void;
  onAddLogPress: (day: string) => void;
  onChatWithAI: () => void;
  onClose: () => void;
};

const DayDetails = ({ visible, date, entries, onEntryPress, onAddLogPress, onChatWithAI, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const today = useToday();

  // Without `what`, the event stands for the view itself.
  const track = (what = '') => captureAnalyticsEvent(`period_tracker_calendar_day_details_modal_view${what}`, { date });

  // Sent once for each mount: a change of `visible` or `date` while the component stays mounted
  // doesn't send it again.
  useEffect(() => {
    track();
  }, []);

  // The event comes before the handler, as the handler closes the window.
  const openEntry = (entry: PeriodEntry) => {
    track('_log_entry_click');
    onEntryPress(entry);
  };
  // Passes on the day that is shown, so that the new entry is meant for it. The button of the
  // whole calendar passes an empty day instead.
  const addLog = () => {
    track('_add_entry_button_click');
    onAddLogPress(date);
  };
  const askAssistant = () => {
    track('_ask_ruvo_ai_button_click');
    onChatWithAI();
  };

  // In Thai this text is the whole title. In the other languages the words of
  // `day_details.entries_for` come before it.
  const day = getDisplayDate(date, today, i18n, lang);

  // A group without a `period` is shown without a heading. Entries are keyed by their id, so an id
  // must not occur twice in a group.
  return (
    <ToolSheet
      visible={visible}
      header={<SheetTitle text={lang === 'th' ? day : `${t('day_details.entries_for')} ${day}`} />}
      footer={
        <View style={styles.footer}>
          <Button text={t('day_details.add_entry')} size="lg" onPress={addLog} />
          <Text text={t('have_questions')} size="sm" variant="secondary" textAlign="center" />
          <Button text={t('ask_assistant')} variant="light_flat" size="lg" onPress={askAssistant} />
        </View>
      }
      onClose={onClose}
    >
      {dayGroupsOf(entries).map(({ period, entries: ofPeriod }, index) => (
        <View key={index} style={styles.group}>
          {period && <Heading text={t(`time_of_day.${period}`).toUpperCase()} size="sm" variant="secondary" />}
          {ofPeriod.map((entry) => (
            <DayEntry key={entry.id} entry={entry} onPress={() => openEntry(entry)} />
          ))}
        </View>
      ))}
    </ToolSheet>
  );
};

/** The entries and predictions of one day, grouped by the time of day at which they were written. */
export const DayDetailsModal = withWindowVisit(DayDetails);

const styles = StyleSheet.create({
  footer: { flex: 1, gap: 10 },
  group: { gap: 8 },
});
