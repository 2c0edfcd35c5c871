/*
 * Draws the composer's text input in a rounded frame, with `children` beside it. The text belongs
 * to the parent, through `value` and `onChangeText`; only the focus and the measured content
 * height are state here. A change of content size sets the height, which renders the input again
 * within its limits.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { fontFamily } from '@/elements/fontStyles';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

/** The field grows with its text, from one line to three. */
const LOWEST = 40;
/**
 * At a scale of 1, padding of 10 above and below plus lines of 20 gives 40 for one line and 80 for
 * three.
 */
const HIGHEST = 80;

type Props = Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'editable'> & {
  ref?: Ref<TextInput>;
  /** Shown beside the last line of the text. */
  children?: ReactNode;
};

/**
 * `ref` stays in `field` and so reaches the `TextInput`, along with `onChangeText` and `editable`.
 */
export const MessageField = ({ value, placeholder, children, ...field }: Props) => {
  const [isFocused, setFocused] = useState(false);
  // The raw measurement, clamped where it is used: 60 stays 60, 100 becomes 80. Without a text it
  // is ignored, so an emptied field is back at 40 at once.
  const [height, setHeight] = useState(LOWEST);
  return (
    <View style={[styles.frame, (isFocused || Boolean(value)) && styles.active]}>
      <TextInput
        {...field}
        multiline
        value={value}
        allowFontScaling={false}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.textSecondary}
        style={[styles.field, { height: value ? Math.min(Math.max(height, LOWEST), HIGHEST) : LOWEST }]}
        onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    marginHorizontal: 12,
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  active: { borderColor: colors.borderDark },
  field: {
    flex: 1,
    paddingVertical: 10,
    color: colors.textPrimary,
    fontFamily: fontFamily('regular'),
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
    // The frame's border shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
