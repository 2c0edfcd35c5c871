import { useState } from 'react';
import { Keyboard, Modal, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { AndroidModalContainer } from '@/elements/AndroidModalContainer';
import { Button } from '@/elements/Button';
import { TextField } from '@/elements/inputs/TextField';
import { useCaretAtEnd } from '@/elements/inputs/useCaretAtEnd';
import { useFocusOnceOpen } from '@/elements/inputs/useFocusOnceOpen';
import { ModalHeader } from '@/elements/ModalHeader';
import { SLIDE_IN } from '@/elements/modal/useModalFade';
import { useCountedWindow } from '@/elements/openWindows';
import { SheetBackdrop } from '@/elements/SheetBackdrop';
import { moderateScale } from '@/elements/scaling';
import { LightTheme } from '@/elements/theme';
import { useIsPageInFront } from '@/elements/useIsPageInFront';
import { showAlert } from '@/platform/alerts/showAlert';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';

type Props = {
  /** What was understood. The editor is there as long as there is any. */
  transcription: string;
  onSave: (text: string) => void;
  onClose: () => void;
};

const Editor = ({ transcription, onSave, onClose }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const isInFront = useIsPageInFront();
  const openness = useSharedValue(1);
  const input = useFocusOnceOpen();
  const selection = useCaretAtEnd(transcription);
  const [text, setText] = useState(transcription);
  const isEdited = text !== transcription;
  useCountedWindow(isInFront);

  const close = () => {
    Keyboard.dismiss();
    if (!isEdited) return onClose();
    showAlert(i18n.t('period_tracker.discard_changes'), i18n.t('period_tracker.discard_changes_confirmation'), [
      { text: i18n.t('period_tracker.keep_editing'), style: 'cancel' },
      { text: i18n.t('period_tracker.discard'), style: 'destructive', onPress: onClose },
    ]);
  };

  return (
    <AndroidModalContainer>
      <Modal
        visible={isInFront}
        transparent
        animationType="slide"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <WindowRoot standsIn={SLIDE_IN} style={styles.window}>
          <SheetBackdrop openness={openness} opacity={0} onPress={close} />
          <AboveKeyboard pointerEvents="box-none" style={styles.area}>
            <View style={[styles.panel, { paddingBottom: bottom + 16 }]}>
              <ModalHeader
                title={`🎙️ ${i18n.t('period_tracker.entry_details.transcribed_voice_message')}`}
                variant="secondary"
                onPressClose={close}
              />
              <TextField
                ref={input}
                value={text}
                onChangeText={setText}
                selection={selection}
                multiline
                placeholder={i18n.t('period_tracker.entry_details.edit_transcription_placeholder')}
                containerStyle={styles.frame}
                style={styles.field}
              />
              <View style={styles.button}>
                <Button
                  text={i18n.t(
                    isEdited
                      ? 'period_tracker.entry_details.save_edits_transcription'
                      : 'period_tracker.entry_details.save_transcription',
                  )}
                  size="lg"
                  onPress={() => onSave(text)}
                />
              </View>
            </View>
          </AboveKeyboard>
        </WindowRoot>
      </Modal>
    </AndroidModalContainer>
  );
};

/** What was said can be put right before it becomes the comment. */
export const TranscriptionEditor = (props: Props) =>
  props.transcription ? <Editor key={props.transcription} {...props} /> : null;

const { fillLight, shadowHeavy, periodTrackerBorderLight, periodTrackerInputBackground } = LightTheme.colors;

const styles = StyleSheet.create({
  window: { flex: 1 },
  area: { flex: 1, justifyContent: 'flex-end' },
  panel: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: fillLight,
    shadowColor: shadowHeavy,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.16,
    shadowRadius: 12,
    elevation: 12,
  },
  frame: { marginHorizontal: 16, borderRadius: 12, shadowOpacity: 0, elevation: 0 },
  field: {
    height: moderateScale(140),
    paddingVertical: 14,
    borderRadius: 12,
    borderColor: periodTrackerBorderLight,
    backgroundColor: periodTrackerInputBackground,
    textAlignVertical: 'top',
  },
  button: { paddingHorizontal: 16, paddingTop: 16 },
});
