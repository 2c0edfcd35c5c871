import { Keyboard, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { heavyShadow } from '@/elements/heavyShadow';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { useVisitState } from '@/elements/visit/useVisitState';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { ModalHeader } from '@/elements/windows/ModalHeader';
import { SheetBackdrop } from '@/elements/windows/SheetBackdrop';
import { Window } from '@/elements/windows/Window';
import { showAlert } from '@/platform/alerts/showAlert';
import { WritingField } from '../comments/WritingField';

type Props = {
  /** The transcribed text. The editor is closed if it is empty. */
  transcription: string;
  onSave: (text: string) => void;
  onClose: () => void;
};

const Editing = ({ visible, transcription, onSave, onClose }: Props & { visible: boolean }) => {
  const { t } = useI18n('period_tracker');
  const { bottom } = useSafeAreaInsets();
  const openness = useSharedValue(1);
  const [text, setText] = useVisitState('text', transcription);
  const isEdited = text !== transcription;

  const close = () => {
    Keyboard.dismiss();
    if (!isEdited) return onClose();
    showAlert(t('discard_changes'), t('discard_changes_confirmation'), [
      { text: t('keep_editing'), style: 'cancel' },
      { text: t('discard'), style: 'destructive', onPress: onClose },
    ]);
  };

  return (
    <Window
      visible={visible}
      onClose={close}
      backdrop={<SheetBackdrop openness={openness} opacity={0} onPress={close} />}
      style={styles.area}
    >
      <View style={[styles.panel, { paddingBottom: bottom + 16 }]}>
        <ModalHeader
          title={`🎙️ ${t('entry_details.transcribed_voice_message')}`}
          variant="secondary"
          onPressClose={close}
        />
        <WritingField
          value={text}
          onChangeText={setText}
          placeholder={t('entry_details.edit_transcription_placeholder')}
          containerStyle={styles.frame}
          style={styles.field}
        />
        <View style={styles.button}>
          <Button
            text={t(isEdited ? 'entry_details.save_edits' : 'voice_modal.save_transcription')}
            size="lg"
            onPress={() => onSave(text)}
          />
        </View>
      </View>
    </Window>
  );
};

const Editor = withWindowVisit(Editing);

/** Lets the user correct a transcription before it becomes the comment. */
export const TranscriptionEditor = (props: Props) => <Editor {...props} visible={props.transcription !== ''} />;

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end' },
  panel: { ...roundTop(20), backgroundColor: colors.fillLight, ...heavyShadow({ blur: 12, y: -2, opacity: 0.16 }) },
  frame: { marginHorizontal: 16 },
  field: { height: moderateScale(140) },
  button: { paddingHorizontal: 16, paddingTop: 16 },
});
