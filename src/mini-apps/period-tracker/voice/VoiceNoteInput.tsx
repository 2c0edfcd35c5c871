import { useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { VoiceButton } from './VoiceButton';
import { VoiceRecordingModal } from './VoiceRecordingModal';
import { voiceNoteService } from './voiceNoteService';

export const LONGEST_TAKE = 180;

type Props = { userId: string; onTranscriptionComplete: (text: string) => void; onVoiceNoteClick?: () => void };

/** Said instead of typed. */
export const VoiceNoteInput = ({ userId, onTranscriptionComplete, onVoiceNoteClick }: Props) => {
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useState(false);

  const save = (_path: string, _seconds: number, text?: string) => {
    setOpen(false);
    if (text) return onTranscriptionComplete(text);
    showAlert(
      i18n.t('period_tracker.voice_modal.transcription_failed'),
      i18n.t('period_tracker.voice_modal.transcription_failed_description'),
    );
  };

  return (
    <View>
      <VoiceButton
        onPress={() => {
          onVoiceNoteClick?.();
          setOpen(true);
        }}
      />
      <VoiceRecordingModal
        visible={isOpen}
        maxDuration={LONGEST_TAKE}
        onTranscribe={(path) => voiceNoteService.transcribe(path, userId).catch(reportError)}
        onSave={save}
        onClose={() => setOpen(false)}
      />
    </View>
  );
};
