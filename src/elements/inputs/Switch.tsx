import { Pressable, StyleSheet, View } from 'react-native';
import { HitSlop } from '../HitSlop';
import { haptics } from '../haptics';
import { heavyShadow } from '../heavyShadow';
import { disc } from '../shapes';
import { colors } from '../theme';

type Props = {
  /** Names the setting, for screen readers. */
  name: string;
  value: boolean;
  /** The switch moves only when `value` changes, as the change may be refused. */
  onChange: (value: boolean) => void;
  disabled?: boolean;
};

export const Switch = ({ name, value, onChange, disabled }: Props) => (
  <Pressable
    role="switch"
    aria-label={name}
    aria-checked={value}
    disabled={disabled}
    style={[styles.track, value && styles.on, disabled && styles.disabled]}
    onPress={() => {
      haptics.selectionChange();
      onChange(!value);
    }}
  >
    <HitSlop />
    <View style={styles.thumb} />
  </Pressable>
);

const styles = StyleSheet.create({
  track: { width: 50, height: 30, padding: 3, borderRadius: 15, backgroundColor: colors.fillQuinary },
  on: { alignItems: 'flex-end', backgroundColor: colors.fillSuccess },
  disabled: { opacity: 0.5 },
  thumb: { ...disc(24), backgroundColor: colors.fillLight, ...heavyShadow({ blur: 3, y: 1, opacity: 0.2 }) },
});
