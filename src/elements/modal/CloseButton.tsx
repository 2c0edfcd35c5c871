import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Button } from '../Button';
import { CircleIcon } from '../CircleIcon';

type Props = { onPress: (event: GestureResponderEvent) => void; variant?: string; style?: StyleProp<ViewStyle> };

export const CloseButton = ({ onPress, variant = 'secondary', style }: Props) => (
  <Button
    variant="transparent"
    fullWidth={false}
    compactHorizontal
    compactVertical
    rounded={false}
    hitSlop={10}
    style={style}
    onPress={onPress}
  >
    <CircleIcon name="close" variant={variant} buttonSize={24} iconSize={13} />
  </Button>
);
