import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import type { IconName } from '@/elements/iconNames';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  label: string;
  icon: IconName;
  value?: string;
  placeholder?: string;
  onPress: () => void;
  /** A button to clear the value. Only shown if there is one. */
  clear?: { label: string; onPress: () => void };
};

/** Shows a date or a time. A press opens the picker. */
export const PickerField = ({ label, icon, value, placeholder, onPress, clear }: Props) => (
  <View style={styles.field}>
    <Pressable role="button" aria-label={`${label} ${value ?? ''}`} style={styles.value} onPress={onPress}>
      <Icon name={icon} variant="brand" />
      <Text text={value ?? placeholder} variant={value ? 'primary' : 'secondary'} style={styles.text} />
    </Pressable>
    {value && clear && (
      <IconButton aria-label={clear.label} style={styles.clear} onPress={clear.onPress}>
        <Icon name="close" size={10} variant="secondary" />
      </IconButton>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(40),
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  value: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  text: { flexShrink: 1 },
  clear: { width: 40, alignItems: 'center' },
});
