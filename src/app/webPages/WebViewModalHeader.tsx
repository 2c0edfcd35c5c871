import { StyleSheet } from 'react-native';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';

/** The close button over a web page. */
export const WebViewModalHeader = ({ top, onPressClose }: { top: number; onPressClose: () => void }) => (
  <IconButton style={[styles.place, { top }]} onPress={onPressClose}>
    <CircleIcon name="close" buttonSize={30} iconSize={15} variant="secondary" />
  </IconButton>
);

const styles = StyleSheet.create({ place: { position: 'absolute', zIndex: 1, right: 20 } });
