import type { ComponentType } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FemalePicture, MalePicture, RainbowPicture } from '../pictures/genderPictures';
import { disc } from '../shapes';
import { Text } from '../Text';
import { colors } from '../theme';

const PICTURES: Record<string, ComponentType> = { male: MalePicture, female: FemalePicture, other: RainbowPicture };

export type GenderRadioButtonProps = {
  value: string;
  text: string;
  checked?: boolean;
  disabled?: boolean;
  invalid?: boolean;
  onChange?: (isChecked: boolean) => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const GenderRadioButton = ({
  value,
  text,
  checked = false,
  disabled = false,
  invalid = false,
  onChange,
  onBlur,
  style,
}: GenderRadioButtonProps) => {
  const Picture = PICTURES[value];
  const press = () => {
    onChange?.(!checked);
    onBlur?.();
  };
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      aria-label={text}
      disabled={disabled}
      style={[disabled && styles.dimmed, style]}
      onPress={press}
    >
      <View style={styles.picture}>{Picture && <Picture />}</View>
      <View style={[styles.frame, checked && styles.checked, invalid && styles.invalid]}>
        <View style={[styles.circle, checked && styles.checked]}>{checked && <View style={styles.dot} />}</View>
        <Text
          text={text}
          weight="semibold"
          variant={checked ? 'brand' : 'primary'}
          numberOfLines={1}
          textAlign="center"
        />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  dimmed: { opacity: 0.65 },
  picture: { alignItems: 'center', zIndex: 1, marginBottom: -24 },
  frame: {
    height: 92,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
    paddingBottom: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  checked: { borderColor: colors.borderBrand },
  invalid: { borderColor: colors.borderError },
  circle: { ...disc(16), borderWidth: 1, borderColor: colors.borderDefault },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.fillBrand },
});
