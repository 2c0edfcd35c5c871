import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextSize } from '../fontStyles';
import { heavyShadow } from '../heavyShadow';
import { Text } from '../Text';
import { colors } from '../theme';

export type RadioButtonProps = {
  text: string;
  /** A second line, a time of day for instance. */
  subtext?: string;
  textSize?: TextSize;
  checked?: boolean;
  invalid?: boolean;
  disabled?: boolean;
  readable?: boolean;
  onChange?: (isChecked: boolean) => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
  frameStyle?: StyleProp<ViewStyle>;
};

export const RadioButton = ({
  text,
  subtext,
  textSize = 'lg',
  checked = false,
  invalid,
  disabled,
  readable,
  onChange,
  onBlur,
  style,
  frameStyle,
}: RadioButtonProps) => {
  const press = () => {
    onChange?.(!checked);
    onBlur?.();
  };
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      disabled={disabled || readable}
      style={[disabled && !readable && styles.dimmed, style]}
      onPress={press}
    >
      <View style={[styles.frame, checked && styles.checked, invalid && styles.invalid, frameStyle]}>
        <Text
          text={text}
          size={textSize}
          weight={checked ? 'medium' : 'regular'}
          variant={checked ? 'brand' : 'primary'}
          numberOfLines={1}
          textAlign="center"
        />
        {subtext && (
          <Text
            text={subtext}
            size="sm"
            variant={checked ? 'brand' : 'secondary'}
            numberOfLines={1}
            textAlign="center"
            style={styles.subtext}
          />
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  dimmed: { opacity: 0.65 },
  frame: {
    height: 44,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.fillTransparent,
  },
  checked: {
    backgroundColor: colors.fillLight,
    borderColor: colors.borderBrand,
    ...heavyShadow({ blur: 4, y: 6 }),
  },
  invalid: { borderColor: colors.borderError },
  subtext: { marginTop: 4 },
});
