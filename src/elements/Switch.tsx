import { Pressable, StyleSheet, View } from 'react-native';
import { haptics } from './haptics';
import { TouchRoom } from './TouchRoom';
import { LightTheme } from './theme';

type Props = {
  /** What it switches. */
  name: string;
  value: boolean;
  /** The switch itself moves only when `value` does: a wish may be refused. */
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
    <TouchRoom />
    <View style={styles.thumb} />
  </Pressable>
);

const { fillQuinary, fillSuccess, fillLight, shadowHeavy } = LightTheme.colors;

const styles = StyleSheet.create({
  track: { width: 50, height: 30, padding: 3, borderRadius: 15, backgroundColor: fillQuinary },
  on: { alignItems: 'flex-end', backgroundColor: fillSuccess },
  disabled: { opacity: 0.5 },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: fillLight,
    shadowColor: shadowHeavy,
    shadowOpacity: 0.2,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 3,
    elevation: 2,
  },
});
