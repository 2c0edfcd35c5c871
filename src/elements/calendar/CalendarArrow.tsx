import { Pressable, StyleSheet } from 'react-native';
import { CircleIcon } from '../CircleIcon';
import { TouchRoom } from '../TouchRoom';

type Props = { name: string; way: 'Left' | 'Right'; disabled?: boolean; onPress: () => void };

/** Turns to another month. */
export const CalendarArrow = ({ name, way, disabled, onPress }: Props) => (
  <Pressable role="button" aria-label={name} disabled={disabled} style={disabled && styles.disabled} onPress={onPress}>
    <TouchRoom />
    <CircleIcon name={`arrowStroke${way}`} variant="secondary" buttonSize={20} iconSize={10} iconVariant="brand" />
  </Pressable>
);

const styles = StyleSheet.create({ disabled: { opacity: 0.35 } });
