import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { parseIsoDay, toIsoDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { DatePickerModal } from '@/elements/inputs/date/DatePickerModal';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { useSave } from '@/mini-app-shared/useSave';
import { CommentsInput } from '../comments/CommentsInput';
import { MAX_COMMENT_LENGTH } from '../comments/CommentsInputModal';
import { getDisplayDate, getEntryTypeName } from '../entryDisplay';
import type { NewEntry } from '../state/usePeriodTracker';
import { TrackerDrawing } from '../TrackerDrawing';
import { VoiceNoteInput } from '../voice/VoiceNoteInput';
import { type LogForm, type LogType, toEntry } from './logEntry';
import { PeriodStartEndSelector } from './PeriodStartEndSelector';
import { PeriodTypeSelector } from './PeriodTypeSelector';

type Props = {
  visible: boolean;
  /** The day that is selected at first, "2026-03-09". Today if it is empty. */
  defaultDate: string;
  userId: string;
  /** Rejects if the entry wasn't saved. */
  onSave: (entry: NewEntry) => Promise<unknown>;
  onClose: () => void;
};

const track = (what: string, properties?: { log_type: LogType | undefined }) =>
  captureAnalyticsEvent(`period_tracker_add_log_view${what}`, properties);

const TYPE_EVENTS: Record<LogType, string> = {
  period: '_log_period_selected',
  sex: '_log_sex_activity_selected',
  mood: '_log_mood_selected',
  diary: '_log_diary_entry_selected',
};

const AddLog = ({ visible, defaultDate, userId, onSave, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const today = useToday();
  const [form, setForm] = useState<LogForm>(() => ({ day: parseIsoDay(defaultDate) ?? today, comments: '' }));
  const { day, type, comments, isPeriodStart } = form;
  const entry = toEntry(form);
  const [isPickerOpen, setPickerOpen] = useState(false);
  const { save, isSaving } = useSave(t('add_log.log_failed'));
  const visit = useVisit();

  useEffect(() => {
    track('');
  }, []);

  const change = (part: Partial<LogForm>) => setForm((before) => ({ ...before, ...part }));
  const setComments = (text: string) => change({ comments: text });
  const selectType = (chosen: LogType) => {
    track(TYPE_EVENTS[chosen]);
    if (chosen !== type) change({ type: chosen, isPeriodStart: undefined });
  };
  const selectStart = (isStart: boolean) => {
    track(`_log_period_selected_${isStart ? 'first_day' : 'continuing'}_selected`);
    change({ isPeriodStart: isStart });
  };

  const log = async () => {
    if (!entry) return;
    track('_save_button_click', { log_type: type });
    await onSave(entry);
    visit.close();
  };

  const title = type ? t('add_log.title_with_type', { type: getEntryTypeName(type, i18n) }) : t('add_log.title');

  return (
    <ToolSheet
      visible={visible}
      header={
        <SheetTitle text={title}>{!type && <TrackerDrawing name="addLog" size={moderateScale(32)} />}</SheetTitle>
      }
      footer={
        <Button text={t('save')} size="lg" disabled={!entry || isSaving} loading={isSaving} onPress={() => save(log)} />
      }
      onClose={onClose}
    >
      <View style={styles.group}>
        <Text text={t('add_log.select_date')} size="lg" weight="semibold" />
        <Button
          text={getDisplayDate(toIsoDay(day), today, i18n, lang)}
          variant="light_flat"
          size="lg"
          rounded={false}
          justifyContent="flex-start"
          style={styles.date}
          styleContainer={styles.dateRow}
          after={<Icon name="arrowBottom" size={18} />}
          onPress={() => setPickerOpen(true)}
        />
      </View>
      <PeriodTypeSelector selectedType={type} onTypeSelect={selectType} />
      {type === 'period' && <PeriodStartEndSelector isPeriodStart={isPeriodStart} onSelect={selectStart} />}
      <View style={styles.group}>
        <Text text={t('add_log.add_comments')} size="lg" weight="semibold" />
        <CommentsInput comments={comments} lines={6} disabled={isSaving} onCommentsChange={setComments} />
        {comments !== '' && (
          <Text text={`${comments.length}/${MAX_COMMENT_LENGTH}`} size="sm" variant="secondary" textAlign="right" />
        )}
      </View>
      <VoiceNoteInput
        userId={userId}
        disabled={isSaving}
        onVoiceNoteClick={() => track('_add_voice_message_button_click')}
        onTranscriptionComplete={setComments}
      />
      <DatePickerModal
        visible={isPickerOpen}
        title={t('add_log.select_date')}
        date={day}
        maximumDate={today}
        onConfirm={(chosen) => change({ day: chosen })}
        onClose={() => setPickerOpen(false)}
      />
    </ToolSheet>
  );
};

/** The form for a new entry. */
export const AddLogModal = withWindowVisit(AddLog);

const styles = StyleSheet.create({
  group: { gap: 10 },
  date: { borderRadius: 12 },
  dateRow: { flex: 1, justifyContent: 'space-between' },
});
