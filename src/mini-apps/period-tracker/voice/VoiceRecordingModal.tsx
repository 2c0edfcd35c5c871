import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { formatDuration } from '@/base/time/formatDuration';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { Modal } from '@/elements/windows/Modal';
import { RecordingDot } from './RecordingDot';
import { MAX_RECORDING_SECONDS, type Transcriber, useVoiceRecording } from './useVoiceRecording';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Called with the address of the recording, and with its text if there is one. */
  onSave: (uri: string, transcription: string) => void;
  /** Without it the recording isn't transcribed. */
  onTranscribe?: Transcriber;
};

const Recorder = ({ visible, onClose, onSave, onTranscribe }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const take = useVoiceRecording(visible, onTranscribe);
  const { step, uri, seconds, isTranscribing, transcription } = take;
  const isRecording = step === 'recording';

  const save = () => {
    if (!uri) return;
    captureAnalyticsEvent('period_tracker_voice_modal_save_voice_note_button_click');
    captureAnalyticsEvent('period_tracker_voice_modal_recording_saved');
    onSave(uri, transcription);
    onClose();
  };

  return (
    <Modal visible={visible} title={`🎙️ ${t('voice_modal.title')}`} titleTextSize="lg" onRequestClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.time}>
          {isRecording && <RecordingDot />}
          <Text text={formatDuration(seconds * 1000)} size="2xxl" weight="semibold" />
          <Text text={`/ ${formatDuration(MAX_RECORDING_SECONDS * 1000)}`} size="lg" variant="secondary" />
        </View>
        {step !== 'recorded' && (
          <Pressable
            role="button"
            aria-label={t(isRecording ? 'voice_modal.stop' : 'voice_modal.start')}
            disabled={take.isBusy}
            onPress={isRecording ? take.stop : take.start}
          >
            <LinearGradient colors={colors.gradientPinkButton} style={styles.microphone}>
              {isRecording ? <View style={styles.square} /> : <Icon name="mic" size={34} variant="light" />}
            </LinearGradient>
          </Pressable>
        )}
        {isTranscribing && <Loader size="large" />}
        {transcription ? (
          <View style={styles.transcription}>
            <Text text={t('voice_modal.transcription')} size="sm" weight="semibold" />
            <Text text={transcription} />
          </View>
        ) : (
          <Text text={i18n.t(INSTRUCTIONS[step])} variant="secondary" textAlign="center" />
        )}
      </ScrollView>
      {step === 'recorded' && (
        <View style={styles.footer}>
          <Button
            text={t('voice_modal.rerecord')}
            variant="light_flat"
            size="lg"
            disabled={isTranscribing}
            style={styles.button}
            onPress={take.rerecord}
          />
          <Button
            text={t('voice_modal.save_transcription')}
            size="lg"
            disabled={isTranscribing}
            style={styles.button}
            onPress={save}
          />
        </View>
      )}
    </Modal>
  );
};

/** Records a voice note, and shows it as text. */
export const VoiceRecordingModal = withWindowVisit(Recorder);

const INSTRUCTIONS = {
  ready: 'period_tracker.voice_modal.start_instructions',
  recording: 'period_tracker.voice_modal.recording_instructions',
  recorded: 'period_tracker.voice_modal.preview_instructions',
} as const;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingVertical: 24, paddingHorizontal: 20 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  microphone: disc(moderateScale(80)),
  square: { width: 24, height: 24, borderRadius: 4, backgroundColor: colors.fillLight },
  transcription: {
    alignSelf: 'stretch',
    gap: 6,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerInputBackground,
  },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  button: { flex: 1 },
});
