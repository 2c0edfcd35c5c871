import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontFamily } from '../fontStyles';
import { moderateScale } from '../scaling';
import { Text } from '../Text';
import { colors } from '../theme';
import { IconTextInput, type IconTextInputProps } from './IconTextInput';

export type FloatingLabelTextFieldProps = IconTextInputProps & {
  invalid?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Comes to the top of the field once it is focused or filled. */
  label?: string;
  before?: ReactNode;
  after?: ReactNode;
};

export const FloatingLabelTextField = ({
  label,
  before,
  after,
  placeholder,
  invalid,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ...rest
}: FloatingLabelTextFieldProps) => {
  const [isFocused, setFocused] = useState(false);
  const { disabled, readable, value, keyboardType } = rest;
  const isFloating = Boolean(label && (isFocused || value));
  const isInvalid = invalid && !disabled;
  // Not on the input itself: rounded to whole pixels, its background may cover the border.
  const fill = { backgroundColor: readable ? colors.fillNeutral : colors.fillLight };
  const borderColor = isInvalid
    ? colors.borderError
    : isFocused && !disabled
      ? colors.borderBrand
      : colors.borderDefault;
  const labelVariant = isInvalid ? 'error' : isFocused && !disabled ? 'brand' : 'secondary';

  return (
    <View style={[styles.container, fill, { borderColor }, disabled && !readable && styles.dimmed, containerStyle]}>
      {isFloating && (
        <View pointerEvents="none" style={styles.label}>
          <Text text={label} size="xs" variant={labelVariant} numberOfLines={1} />
        </View>
      )}
      {before && <View style={[styles.before, isFloating && styles.lowered]}>{before}</View>}
      <IconTextInput
        aria-label={label ?? placeholder}
        aria-invalid={invalid}
        placeholderTextColor={invalid ? colors.textError : colors.textSecondary}
        {...rest}
        placeholder={isFloating ? undefined : placeholder}
        style={[
          styles.input,
          { height: moderateScale(label ? 56 : 54) },
          isFloating && styles.lowered,
          keyboardType === 'numeric' && value ? styles.number : undefined,
          style,
        ]}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
      {after && <View style={styles.after}>{after}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flexDirection: 'row', height: moderateScale(59), borderRadius: 8, borderWidth: 1 },
  dimmed: { opacity: 0.65 },
  label: { position: 'absolute', left: 16, top: moderateScale(8), right: 52, zIndex: 1 },
  before: { paddingLeft: 16, height: moderateScale(57), justifyContent: 'center' },
  after: { paddingRight: 16, height: moderateScale(57), justifyContent: 'center' },
  lowered: { height: moderateScale(35), marginTop: moderateScale(20) },
  input: {
    borderRadius: 8,
    color: colors.textPrimary,
    fontFamily: fontFamily('medium'),
    fontSize: moderateScale(16.2),
  },
  number: { fontFamily: fontFamily('semibold') },
});
