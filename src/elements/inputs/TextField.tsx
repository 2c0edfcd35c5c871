import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontFamily } from '../fontStyles';
import { heavyShadow } from '../heavyShadow';
import { moderateScale } from '../scaling';
import { LightTheme } from '../theme';
import { IconTextInput, type IconTextInputProps } from './IconTextInput';

export type TextFieldProps = IconTextInputProps & { invalid?: boolean; containerStyle?: StyleProp<ViewStyle> };

/** The plain, round field. */
export const TextField = ({ invalid, containerStyle, style, ...rest }: TextFieldProps) => (
  <View style={[styles.container, rest.disabled && !rest.readable && styles.dimmed, containerStyle]}>
    <IconTextInput
      aria-label={rest.placeholder}
      aria-invalid={invalid}
      placeholderTextColor={textSecondary}
      {...rest}
      style={[styles.input, invalid && styles.invalid, style]}
    />
  </View>
);

const { fillLight, borderLight, borderError, textPrimary, textSecondary } = LightTheme.colors;

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    borderRadius: 20,
    backgroundColor: fillLight,
    ...heavyShadow({ blur: 4, y: 1, elevation: 4 }),
  },
  dimmed: { opacity: 0.65 },
  input: {
    height: moderateScale(40),
    borderRadius: 20,
    borderWidth: 1,
    borderColor: borderLight,
    backgroundColor: fillLight,
    color: textPrimary,
    fontFamily: fontFamily('regular'),
    fontSize: moderateScale(14),
  },
  invalid: { borderColor: borderError },
});
