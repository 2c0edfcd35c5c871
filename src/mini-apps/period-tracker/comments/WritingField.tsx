/*
 * Sets up a `TextField` for longer texts. Its own props come after the caller's, so `autoFocus`
 * and `multiline` can't be switched off, while the caller's styles come last and win.
 */
import { StyleSheet } from 'react-native';
import { TextField, type TextFieldProps } from '@/elements/inputs/TextField';
import { useCaretAtEnd } from '@/elements/inputs/useCaretAtEnd';
import { colors } from '@/elements/theme';

/** A text field for several lines. The caret starts at the end of the text. */
export const WritingField = ({ containerStyle, style, ...field }: TextFieldProps & { value: string }) => (
  <TextField
    {...field}
    autoFocus
    multiline
    selection={useCaretAtEnd(field.value)}
    containerStyle={[styles.frame, containerStyle]}
    style={[styles.field, style]}
  />
);

/**
 * Android centres the text of a tall field vertically unless `textAlignVertical` is "top".
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 12, boxShadow: 'none' },
  field: {
    paddingVertical: 14,
    borderRadius: 12,
    borderColor: colors.periodTrackerBorderLight,
    backgroundColor: colors.periodTrackerInputBackground,
    textAlignVertical: 'top',
  },
});
