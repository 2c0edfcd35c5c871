/*
 * Lets the user edit a draft of the comments in a sheet, with a counter below the field. The draft
 * starts as `value` and reaches the parent only through `onSave`. The parent controls `visible`,
 * so it has to close the window after saving, too.
 */
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { useVisitState } from '@/elements/visit/useVisitState';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { WritingField } from './WritingField';

/**
 * The limit if the caller sets none. The counter shows `text.length`, which counts UTF-16 units:
 * many emojis count as two or more.
 */
export const MAX_COMMENT_LENGTH = 5000;

type Props = {
  visible: boolean;
  /** The text at the beginning. */
  value: string;
  /** Called when the user closes the editor without saving. */
  onClose: () => void;
  /**
   * Gets the draft as it was typed: not trimmed, and possibly empty or unchanged.
   */
  onSave: (text: string) => void;
  maxLength?: number;
  title?: string;
};

const Editor = ({ visible, value, onClose, onSave, maxLength = MAX_COMMENT_LENGTH, title }: Props) => {
  const { i18n, t } = useI18n('period_tracker');
  const [text, setText] = useVisitState('text', value);
  return (
    <ToolSheet
      visible={visible}
      header={<SheetTitle text={title ?? t('add_log.add_comments')} />}
      footer={<Button text={i18n.t('buttons.update')} size="lg" onPress={() => onSave(text)} />}
      onClose={onClose}
    >
      <WritingField
        value={text}
        maxLength={maxLength}
        spellCheck={false}
        placeholder={t('add_log.comments_placeholder')}
        style={styles.field}
        onChangeText={setText}
      />
      <Text text={`${text.length}/${maxLength}`} size="sm" variant="secondary" textAlign="right" />
    </ToolSheet>
  );
};

/** The editor for comments. */
export const CommentsInputModal = withWindowVisit(Editor);

/**
 * The undefined height replaces any height from an earlier style, so that the field can grow with
 * its text from the minimum.
 */
const styles = StyleSheet.create({ field: { height: undefined, minHeight: moderateScale(240) } });
