import { StyleSheet } from 'react-native';

const { whole } = StyleSheet.create({
  whole: {
    height: '100%',
    maxHeight: '100%',
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    backgroundColor: '#000',
  },
});

/** Makes a `Modal` black from edge to edge. */
export const cameraWindow = {
  closable: false,
  fillsBottom: true,
  modalControls: { modalOptionsContainerStyle: whole },
};
