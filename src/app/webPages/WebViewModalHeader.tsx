import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';

/** The close button that stands on a web page. */
export const WebViewModalHeader = ({
  onPressClose,
  style,
}: {
  onPressClose: () => void;
  style?: StyleProp<ViewStyle>;
}) => (
  <Button
    variant="transparent"
    fullWidth={false}
    rounded={false}
    compactHorizontal
    compactVertical
    style={[styles.place, style]}
    onPress={onPressClose}
  >
    <CircleIcon name="close" buttonSize={30} iconSize={15} variant="secondary" />
  </Button>
);

const styles = StyleSheet.create({ place: { position: 'absolute', zIndex: 1, top: 18, right: 20 } });
