import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontFamily } from '../fontStyles';
import { heavyShadow } from '../heavyShadow';
import { moderateScale } from '../scaling';
import { colors } from '../theme';
import { IconTextInput, type IconTextInputProps } from './IconTextInput';

export type TextFieldProps = IconTextInputProps & { invalid?: boolean; containerStyle?: StyleProp<ViewStyle> };

/** A round text field without a floating label. */
export const TextField = ({ invalid, containerStyle, style, ...rest }: TextFieldProps) => (
  <View style={[styles.container, rest.disabled && !rest.readable && styles.dimmed, containerStyle]}>
    <IconTextInput
      aria-label={rest.placeholder}
      aria-invalid={invalid}
      placeholderTextColor={colors.textSecondary}
      {...rest}
      style={[styles.input, invalid && styles.invalid, style]}
    />
  </View>
);

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    borderRadius: 20,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 4, y: 1 }),
  },
  dimmed: { opacity: 0.65 },
  input: {
    height: moderateScale(40),
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.borderLight,
    backgroundColor: colors.fillLight,
    color: colors.textPrimary,
    fontFamily: fontFamily('regular'),
    fontSize: moderateScale(14),
  },
  invalid: { borderColor: colors.borderError },
});
