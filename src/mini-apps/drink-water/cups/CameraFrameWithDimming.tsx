import { StyleSheet, View } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';

/** Darkens the parts of the preview that won't be in the photo. */
export const CameraFrameWithDimming = ({ size }: { size: number }) => {
  const left = (DEVICE_WIDTH - size) / 2;
  const top = (DEVICE_HEIGHT - size) / 2;
  return (
    <View style={styles.area}>
      <View style={[styles.dim, { top: 0, left: 0, right: 0, height: top }]} />
      <View style={[styles.dim, { top: top + size, left: 0, right: 0, bottom: 0 }]} />
      {left > 0 && <View style={[styles.dim, { top, left: 0, width: left, height: size }]} />}
      {left > 0 && <View style={[styles.dim, { top, right: 0, width: left, height: size }]} />}
      <View style={[styles.frame, { top, left, width: size, height: size }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  dim: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  frame: { position: 'absolute', borderWidth: 2, borderColor: '#FFFFFF' },
});
