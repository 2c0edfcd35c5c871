import { StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { colors } from '@/elements/theme';

const SIDE = 0.85 * DEVICE_WIDTH;
const LINE = 4;

/** Four corners to aim with. */
export const CameraFrame = () => (
  <View style={styles.area}>
    <View style={styles.square}>
      <View style={[styles.corner, styles.topLeft]} />
      <View style={[styles.corner, styles.topRight]} />
      <View style={[styles.corner, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottomRight]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  square: { width: SIDE, height: SIDE },
  corner: { position: 'absolute', width: 40, height: 40, borderColor: colors.fillLight },
  topLeft: { top: -2, left: -2, borderTopWidth: LINE, borderLeftWidth: LINE, borderTopLeftRadius: 12 },
  topRight: { top: -2, right: -2, borderTopWidth: LINE, borderRightWidth: LINE, borderTopRightRadius: 12 },
  bottomLeft: { bottom: -2, left: -2, borderBottomWidth: LINE, borderLeftWidth: LINE, borderBottomLeftRadius: 12 },
  bottomRight: { bottom: -2, right: -2, borderBottomWidth: LINE, borderRightWidth: LINE, borderBottomRightRadius: 12 },
});
