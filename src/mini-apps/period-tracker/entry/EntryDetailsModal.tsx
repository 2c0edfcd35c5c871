import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { useSave } from '@/mini-app-shared/useSave';
import { showAlert } from '@/platform/alerts/showAlert';
import type { PeriodEntry } from '../api/endpoints';
import { CommentsInput } from '../comments/CommentsInput';
import { EntryBadge } from '../EntryBadge';
import { EntryIcon } from '../EntryIcon';
import { getEntryTypeName, getLongDate } from '../entryDisplay';
import type { EntryChanges } from '../state/usePeriodTracker';
import { VoiceNoteInput } from '../voice/VoiceNoteInput';
import { applyText, type EditedComments } from './editedComments';

type Props = {
  visible: boolean;
  entry: PeriodEntry;
  userId: string;
  /** Rejects if the changes weren't saved. */
  onSave: (entryId: string, changes: EntryChanges) => Promise<unknown>;
  onDelete: (entryId: string) => void;
  onClose: () => void;
};

const track = (what = '') => captureAnalyticsEvent(`period_tracker_feed_log_regular_entry_view${what}`);

const EntryDetails = ({ visible, entry, userId, onSave, onDelete, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const { id, type, date, isExample = false } = entry;
  const stored = entry.comments ?? '';
  const [edited, setEdited] = useState<EditedComments>({ text: stored, canSave: false });
  const { save, isSaving } = useSave(t('entry_details.update_failed'));
  const visit = useVisit();

  useEffect(() => {
    track();
  }, []);

  const apply = (text: string) => setEdited((before) => applyText(before, text, stored));

  const dictate = (text: string) => {
    if (!edited.text.trim()) return apply(text);
    showAlert(t('entry_details.overwrite_entry_title'), t('entry_details.overwrite_entry_message'), [
      { text: t('entry_details.no'), style: 'cancel' },
      { text: t('entry_details.yes'), style: 'destructive', onPress: () => apply(text) },
    ]);
  };

  const saveEdits = async () => {
    track('_save_edits_button_click');
    await onSave(id, { comments: edited.text.trim() });
    visit.close();
  };

  const remove = () => {
    track('_delete_log_button_click_confirmed');
    onDelete(id);
    visit.close();
  };
  const askToRemove = () => {
    track('_delete_log_button_click');
    confirmDelete(t('entry_details.delete_confirm_title'), t('entry_details.delete_confirm_message'), remove);
  };

  return (
    <ToolSheet
      visible={visible}
      header={
        <View style={styles.header}>
          <SheetTitle text={getEntryTypeName(type, i18n)}>
            <EntryIcon type={type} />
          </SheetTitle>
          <Text text={getLongDate(date, lang)} variant="secondary" textAlign="center" />
          {isExample && <EntryBadge kind="example" text={t('entry_details.example_badge')} />}
        </View>
      }
      footer={
        <>
          <Button
            text={t('entry_details.delete_confirm_title')}
            variant="light_flat"
            size="lg"
            disabled={isSaving || isExample}
            style={styles.button}
            onPress={askToRemove}
          />
          <Button
            text={t(isSaving ? 'saving' : 'entry_details.save_edits')}
            size="lg"
            disabled={isSaving || !edited.canSave}
            loading={isSaving}
            style={styles.button}
            onPress={() => save(saveEdits)}
          />
        </>
      }
      onClose={onClose}
    >
      <Text text={t('entry_details.comments')} size="lg" weight="semibold" />
      <CommentsInput
        comments={edited.text}
        title={t('entry_details.comments')}
        disabled={isExample || isSaving}
        onCommentsChange={apply}
      />
      {isExample ? (
        <View style={styles.notice}>
          <Icon name="informationCircleOutline" color={colors.periodTrackerInfoText} />
          <Text text={t('entry_details.example_notice')} size="sm" style={styles.noticeText} />
        </View>
      ) : (
        <VoiceNoteInput
          userId={userId}
          disabled={isSaving}
          onVoiceNoteClick={() => track('_add_voice_message_button_click')}
          onTranscriptionComplete={dictate}
        />
      )}
    </ToolSheet>
  );
};

/** An entry that the user has logged. Its comments can be edited, and it can be deleted. */
export const EntryDetailsModal = withWindowVisit(EntryDetails);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 6 },
  button: { flex: 1 },
  notice: {
    flexDirection: 'row',
    gap: 10,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.periodTrackerInfoBackground,
  },
  noticeText: { flex: 1 },
});
