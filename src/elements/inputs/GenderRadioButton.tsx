import type { ComponentType } from 'react';
import { useController } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { FemalePicture, MalePicture, RainbowPicture } from '../pictures/genderPictures';
import { disc } from '../shapes';
import { Text } from '../Text';
import { colors } from '../theme';

const PICTURES: Record<string, ComponentType> = { male: MalePicture, female: FemalePicture, other: RainbowPicture };

type Props = { name: string; value: string; text: string; disabled: boolean };

/** One answer to the question of a person's gender, in a form. */
export const GenderRadioButton = ({ name, value, text, disabled }: Props) => {
  const { field, fieldState } = useController({ name });
  const isChecked = field.value === value;
  const Picture = PICTURES[value];
  const press = () => {
    field.onChange(value);
    field.onBlur();
  };
  return (
    <Pressable
      role="radio"
      aria-checked={isChecked}
      aria-label={text}
      disabled={disabled}
      style={[styles.field, disabled && styles.dimmed]}
      onPress={press}
    >
      <View style={styles.picture}>{Picture && <Picture />}</View>
      <View style={[styles.frame, isChecked && styles.checked, fieldState.invalid && styles.invalid]}>
        <View style={[styles.circle, isChecked && styles.checked]}>{isChecked && <View style={styles.dot} />}</View>
        <Text
          text={text}
          weight="semibold"
          variant={isChecked ? 'brand' : 'primary'}
          numberOfLines={1}
          textAlign="center"
        />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  field: { flexGrow: 1, flexBasis: 0 },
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
