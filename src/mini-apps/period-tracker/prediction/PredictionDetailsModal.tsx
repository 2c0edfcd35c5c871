import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { Button } from '@/elements/Button';
import { pressedState } from '@/elements/pressedState';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { useSave } from '@/mini-app-shared/useSave';
import { showAlert } from '@/platform/alerts/showAlert';
import type { PeriodEntry } from '../api/endpoints';
import { chosenStyles } from '../chosenStyles';
import { CommentsInput } from '../comments/CommentsInput';
import { EntryBadge } from '../EntryBadge';
import { EntryIcon } from '../EntryIcon';
import { getEntryTypeName } from '../entryDisplay';
import { VoiceButton } from '../voice/VoiceButton';
import { VoiceRecordingModal } from '../voice/VoiceRecordingModal';
import { formatPredictionQuestion } from './formatPredictionQuestion';
import { TranscriptionEditor } from './TranscriptionEditor';
import { UploadingOverlay } from './UploadingOverlay';
import { useDictation } from './useDictation';

type Props = {
  visible: boolean;
  entry: PeriodEntry;
  userId: string;
  onConfirm: (entry: PeriodEntry, comments?: string) => Promise<unknown>;
  /** Comments aren't saved in this case. */
  onDeny: (entry: PeriodEntry) => Promise<unknown>;
  onClose: () => void;
};

const MAX_ANSWER_LENGTH = 500;

const ANSWERS = ['no', 'yes'] as const;

const track = (what = '') => captureAnalyticsEvent(`period_tracker_feed_log_prediction_entry_view${what}`);

const PredictionDetails = ({ visible, entry, userId, onConfirm, onDeny, onClose }: Props) => {
  const { i18n, t, lang } = useI18n('period_tracker');
  const today = useToday();
  const { type } = entry;
  const [answer, setAnswer] = useState<(typeof ANSWERS)[number]>();
  const [comments, setComments] = useState('');
  const [isRecorderOpen, setRecorderOpen] = useState(false);
  const { save, isSaving } = useSave(t('errors.generic'));
  const dictation = useDictation(userId);
  const visit = useVisit();

  useEffect(() => {
    track();
  }, []);

  const saveAnswer = async () => {
    track('_save_button_click');
    if (answer === 'yes') await onConfirm(entry, comments.trim() || undefined);
    else await onDeny(entry);
    visit.close(() => showAlert(t('entry_details.feedback_modal_title'), t('entry_details.feedback_modal_message')));
  };

  return (
    <ToolSheet
      visible={visible}
      header={
        <View style={styles.header}>
          <SheetTitle text={getEntryTypeName(type, i18n)}>
            <EntryIcon type={type} />
          </SheetTitle>
          <EntryBadge kind="prediction" />
          <Text text={t('entry_details.prediction_notice')} size="sm" variant="secondary" textAlign="center" />
        </View>
      }
      footer={
        answer && (
          <Button text={t('save')} size="lg" disabled={isSaving} loading={isSaving} onPress={() => save(saveAnswer)} />
        )
      }
      onClose={onClose}
    >
      <View style={styles.question}>
        <Text
          text={formatPredictionQuestion(entry, today, i18n, lang)}
          size="lg"
          weight="semibold"
          textAlign="center"
        />
        {type === 'period' && (
          <Text text={t('prediction.recalculate_notice')} size="sm" variant="secondary" textAlign="center" />
        )}
      </View>
      <View style={styles.answers}>
        {ANSWERS.map((word) => {
          const isChosen = word === answer;
          return (
            <Pressable
              key={word}
              role="button"
              {...pressedState(isChosen)}
              style={[styles.answer, isChosen && [chosenStyles.chosen, styles.thick]]}
              onPress={() => {
                track(`_${word}_selected`);
                setAnswer(word);
              }}
            >
              <Text
                text={t(`entry_details.${word}`)}
                weight={isChosen ? 'semibold' : 'medium'}
                textAlign="center"
                style={isChosen && chosenStyles.text}
              />
            </Pressable>
          );
        })}
      </View>
      {answer && (
        <>
          <Text text={`${t('add_log.add_comments')} (if any)`} size="lg" weight="semibold" />
          <CommentsInput
            comments={comments}
            lines={4}
            maxLength={MAX_ANSWER_LENGTH}
            disabled={isSaving}
            onCommentsChange={setComments}
          />
          <VoiceButton
            disabled={isSaving}
            onPress={() => {
              track('_add_voice_message_button_click');
              setRecorderOpen(true);
            }}
          />
        </>
      )}
      <VoiceRecordingModal visible={isRecorderOpen} onSave={dictation.upload} onClose={() => setRecorderOpen(false)} />
      <UploadingOverlay visible={dictation.isUploading} />
      <TranscriptionEditor
        transcription={dictation.transcription}
        onSave={(text) => {
          setComments(text);
          dictation.clear();
        }}
        onClose={dictation.clear}
      />
    </ToolSheet>
  );
};

/** Asks whether a prediction was right. */
export const PredictionDetailsModal = withWindowVisit(PredictionDetails);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 6 },
  question: { gap: 6, paddingVertical: 8 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: {
    flex: 1,
    minHeight: moderateScale(48),
    justifyContent: 'center',
    margin: 1,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.periodTrackerBorderDefault,
  },
  thick: { margin: 0, borderWidth: 2 },
});
