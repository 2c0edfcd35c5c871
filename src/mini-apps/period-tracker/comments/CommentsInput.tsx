/*
 * Shows comments in a box and opens an editor for them. The box keeps no copy of the text: it
 * shows the `comments` prop, and the editor hands a new text to the parent only when the user
 * confirms it. Closing the editor in another way leaves the parent's text as it was.
 */
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisitState } from '@/elements/visit/useVisitState';
import { CommentsInputModal } from './CommentsInputModal';

type Props = {
  /**
   * If this is empty, the box shows the placeholder in the secondary colour.
   */
  comments: string;
  /** Also called if the user confirms the text without a change. */
  onCommentsChange: (comments: string) => void;
  /** The maximum number of lines to show. By default all of them. */
  lines?: number;
  /**
   * If it is left out, the editor applies `MAX_COMMENT_LENGTH`.
   */
  maxLength?: number;
  /** The title of the editor. */
  title?: string;
  /**
   * Only keeps the box from being pressed. An editor that is already open stays open.
   */
  disabled?: boolean;
};

/** Shows the comments. A press opens the editor. */
export const CommentsInput = ({ comments, onCommentsChange, lines, maxLength, title, disabled }: Props) => {
  const { t } = useI18n('period_tracker');
  const [isOpen, setOpen] = useVisitState('comments are open', false);

  // Both ways out of the editor, saving and closing, end here. The editor's field takes the focus
  // by itself, so the keyboard has to be put away as well.
  const close = () => {
    setOpen(false);
    Keyboard.dismiss();
  };

  return (
    <View>
      <Pressable
        role="button"
        disabled={disabled}
        style={({ pressed }) => [styles.box, disabled && styles.disabled, pressed && styles.pressed]}
        onPress={() => setOpen(true)}
      >
        <Text
          text={comments || t('add_log.comments_placeholder')}
          variant={comments ? 'primary' : 'secondary'}
          numberOfLines={lines}
        />
      </Pressable>
      <CommentsInputModal
        visible={isOpen}
        value={comments}
        maxLength={maxLength}
        title={title}
        onClose={close}
        onSave={(text) => {
          // The parent has to pass the new text back as `comments`, or the box goes on showing the
          // old one.
          onCommentsChange(text);
          close();
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    minHeight: moderateScale(96),
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerInputBackground,
  },
  disabled: { opacity: 0.6, backgroundColor: colors.periodTrackerDisabledBackground },
  pressed: { opacity: 0.6 },
});
