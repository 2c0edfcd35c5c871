import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { CircleIcon, type CircleIconProps } from '../CircleIcon';
import { IconButton } from '../IconButton';

export type CloseButtonProps = {
  onPress: (event: GestureResponderEvent) => void;
  variant?: CircleIconProps['variant'];
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const CloseButton = ({ onPress, variant = 'secondary', disabled, style }: CloseButtonProps) => (
  <IconButton disabled={disabled} style={style} onPress={onPress}>
    <CircleIcon name="close" variant={variant} buttonSize={24} iconSize={13} />
  </IconButton>
);
