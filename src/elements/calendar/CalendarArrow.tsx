import { StyleSheet, View } from 'react-native';
import { CircleIcon } from '../CircleIcon';

type Props = { direction: 'left' | 'right'; disabled?: boolean };

export const CalendarArrow = ({ direction, disabled }: Props) => (
  <View style={disabled && styles.disabled}>
    <CircleIcon
      name={direction === 'left' ? 'arrowStrokeLeft' : 'arrowStrokeRight'}
      variant="secondary"
      buttonSize={20}
      iconSize={10}
      iconVariant="brand"
    />
  </View>
);

const styles = StyleSheet.create({ disabled: { opacity: 0.35 } });
