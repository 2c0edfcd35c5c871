import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useVisitState } from '@/elements/visit/useVisitState';
import { showAlert } from '@/platform/alerts/showAlert';
import { sendVoiceNote } from './sendVoiceNote';
import { VoiceButton } from './VoiceButton';
import { VoiceRecordingModal } from './VoiceRecordingModal';

type Props = {
  userId: string;
  disabled: boolean;
  onTranscriptionComplete: (text: string) => void;
  onVoiceNoteClick: () => void;
};

/** Lets the user dictate a text. */
export const VoiceNoteInput = ({ userId, disabled, onTranscriptionComplete, onVoiceNoteClick }: Props) => {
  const { t } = useI18n('period_tracker');
  const [isOpen, setOpen] = useVisitState('recorder is open', false);

  const transcribe = async (uri: string) => (await sendVoiceNote(uri, userId))?.transcription;
  const save = (_uri: string, text: string) => {
    if (text) return onTranscriptionComplete(text);
    showAlert(t('voice_modal.transcription_failed'), t('voice_modal.transcription_failed_description'));
  };

  return (
    <View>
      <VoiceButton
        disabled={disabled}
        onPress={() => {
          onVoiceNoteClick();
          setOpen(true);
        }}
      />
      <VoiceRecordingModal visible={isOpen} onTranscribe={transcribe} onSave={save} onClose={() => setOpen(false)} />
    </View>
  );
};
