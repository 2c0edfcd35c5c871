import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';

/** The close button that stands on a web page. */
export const WebViewModalHeader = ({
  onPressClose,
  style,
}: {
  onPressClose: () => void;
  style?: StyleProp<ViewStyle>;
}) => (
  <IconButton style={[styles.place, style]} onPress={onPressClose}>
    <CircleIcon name="close" buttonSize={30} iconSize={15} variant="secondary" />
  </IconButton>
);

const styles = StyleSheet.create({ place: { position: 'absolute', zIndex: 1, top: 18, right: 20 } });
