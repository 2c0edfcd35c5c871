import { Pressable, StyleSheet, View } from 'react-native';
import { CircleIcon } from '../CircleIcon';
import type { TextSize } from '../fontStyles';
import { moderateScale } from '../scaling';
import { Text } from '../Text';
import { colors } from '../theme';

type Props = {
  value?: string;
  placeholder?: string;
  label?: string;
  textSize?: TextSize;
  onPress?: () => void;
  invalid?: boolean;
  /** Only dims the field: it can still be pressed. */
  disabled?: boolean;
  readable?: boolean;
};

/** A button that looks like a text field, and opens a picker. */
export const ButtonInput = ({
  value,
  placeholder,
  label,
  textSize = 'lg',
  onPress,
  invalid,
  disabled,
  readable,
}: Props) => {
  const borderColor = invalid && !disabled ? colors.borderError : colors.borderDefault;
  const hintVariant = invalid ? 'error' : 'secondary';
  const isFloating = Boolean(value && label);
  return (
    <Pressable
      role="button"
      style={[
        styles.container,
        { borderColor, backgroundColor: readable ? colors.fillNeutral : colors.fillLight },
        disabled && styles.dimmed,
      ]}
      onPress={onPress}
    >
      {isFloating && <Text text={label} size="xs" variant={hintVariant} numberOfLines={1} style={styles.label} />}
      <View style={[styles.area, isFloating && styles.lowered]}>
        <Text
          text={value || placeholder}
          size={textSize}
          weight="medium"
          variant={value ? 'primary' : hintVariant}
          numberOfLines={1}
          style={styles.text}
        />
      </View>
      {!readable && <CircleIcon name="arrowStrokeRight" iconSize={9} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: moderateScale(59),
    paddingRight: 16,
    borderRadius: 8,
    borderWidth: 1,
  },
  dimmed: { opacity: 0.65 },
  label: { position: 'absolute', left: 16, top: moderateScale(8), right: 52 },
  area: { flex: 1, height: moderateScale(56), paddingHorizontal: 16, justifyContent: 'center' },
  lowered: { height: moderateScale(38), marginTop: moderateScale(20) },
  text: { flexShrink: 1 },
});
