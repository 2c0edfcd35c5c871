import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { Modal } from '@/elements/Modal';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { eachOpening } from '@/elements/visit/eachOpening';
import { RecordingDot } from './RecordingDot';
import { type Transcriber, useVoiceTake } from './useVoiceTake';
import { voiceNoteService } from './voiceNoteService';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Gets the file, its length in whole seconds, and the text if there is one. */
  onSave: (path: string, seconds: number, transcription?: string) => void;
  /** Without it the recording is only handed over. */
  onTranscribe?: Transcriber;
  /** In seconds. */
  maxDuration?: number;
  autoTranscribe?: boolean;
};

const Recorder = ({ visible, onClose, onSave, onTranscribe, maxDuration = 60, autoTranscribe = true }: Props) => {
  const { i18n } = useI18n();
  const take = useVoiceTake({ visible, maxDuration, transcriber: autoTranscribe ? onTranscribe : undefined });
  const { step, path, seconds, isTranscribing, transcription } = take;
  const isRecording = step === 'recording';

  const save = () => {
    if (!path) return;
    captureAnalyticsEvent('period_tracker_voice_modal_save_voice_note_button_click');
    captureAnalyticsEvent('period_tracker_voice_modal_recording_saved');
    onSave(path, seconds, transcription || undefined);
    onClose();
  };

  return (
    <Modal
      visible={visible}
      title={`🎙️ ${i18n.t('period_tracker.voice_modal.title')}`}
      titleTextSize="lg"
      titleNumberOfLines={2}
      onRequestClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.time}>
          {isRecording && <RecordingDot />}
          <Text text={voiceNoteService.formatDuration(seconds)} size="2xxl" weight="semibold" />
          <Text text={`/ ${voiceNoteService.formatDuration(maxDuration)}`} size="lg" variant="secondary" />
        </View>
        {step !== 'recorded' && (
          <Pressable
            role="button"
            aria-label={i18n.t(isRecording ? 'period_tracker.voice_modal.stop' : 'period_tracker.voice_modal.start')}
            disabled={take.isBusy}
            onPress={isRecording ? take.stop : take.start}
          >
            <LinearGradient colors={gradientPinkButton} style={styles.microphone}>
              {isRecording ? <View style={styles.square} /> : <Icon name="mic" size={34} variant="light" />}
            </LinearGradient>
          </Pressable>
        )}
        {isTranscribing && <Loader size="large" />}
        {transcription ? (
          <View style={styles.transcription}>
            <Text text={i18n.t('period_tracker.voice_modal.transcription')} size="sm" weight="semibold" />
            <Text text={transcription} />
          </View>
        ) : (
          <Text text={i18n.t(INSTRUCTIONS[step])} variant="secondary" textAlign="center" />
        )}
      </ScrollView>
      {step === 'recorded' && (
        <View style={styles.footer}>
          <Button
            text={i18n.t('period_tracker.voice_modal.rerecord')}
            variant="light_flat"
            size="lg"
            disabled={isTranscribing}
            style={styles.button}
            onPress={take.rerecord}
          />
          <Button
            text={i18n.t('period_tracker.voice_modal.save_transcription')}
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

/** Records what somebody says, and shows it as text. */
export const VoiceRecordingModal = eachOpening(Recorder);

const INSTRUCTIONS = {
  ready: 'period_tracker.voice_modal.start_instructions',
  recording: 'period_tracker.voice_modal.recording_instructions',
  recorded: 'period_tracker.voice_modal.preview_instructions',
} as const;

const { fillLight, gradientPinkButton, periodTrackerInputBackground, periodTrackerBorderLight } = LightTheme.colors;

const SIDE = moderateScale(80);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingVertical: 24, paddingHorizontal: 20 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  microphone: { width: SIDE, height: SIDE, borderRadius: SIDE / 2, alignItems: 'center', justifyContent: 'center' },
  square: { width: 24, height: 24, borderRadius: 4, backgroundColor: fillLight },
  transcription: {
    alignSelf: 'stretch',
    gap: 6,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: periodTrackerBorderLight,
    backgroundColor: periodTrackerInputBackground,
  },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  button: { flex: 1, width: undefined },
});
