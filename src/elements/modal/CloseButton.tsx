import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Button } from '../Button';
import { CircleIcon } from '../CircleIcon';

type Props = {
  onPress: (event: GestureResponderEvent) => void;
  variant?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const CloseButton = ({ onPress, variant = 'secondary', disabled, style }: Props) => (
  <Button
    variant="transparent"
    fullWidth={false}
    compactHorizontal
    compactVertical
    rounded={false}
    hitSlop={10}
    disabled={disabled}
    style={style}
    onPress={onPress}
  >
    <CircleIcon name="close" variant={variant} buttonSize={24} iconSize={13} />
  </Button>
);
