import { StyleSheet } from 'react-native';
import { roundTop } from '@/elements/shapes';

const { whole } = StyleSheet.create({
  whole: { height: '100%', maxHeight: '100%', ...roundTop(0), backgroundColor: '#000' },
});

/** Makes a `Modal` black from edge to edge. */
export const cameraModalProps = {
  closable: false,
  fillsBottom: true,
  modalControls: { modalOptionsContainerStyle: whole },
};
