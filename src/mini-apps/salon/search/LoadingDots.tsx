import { StyleSheet, View } from 'react-native';
import { colors } from '@/elements/theme';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';

const ROUND = 1000;

/** The dots light up one after the other, and go out together. */
const light =
  (place: number): LoopPath =>
  (progress) => ({ opacity: Math.max(0, Math.min(1, (progress - place * 0.3) / 0.3, (1 - progress) / 0.1)) });
const PATHS = [0, 1, 2].map(light);

export const LoadingDots = () => (
  <View style={styles.row} aria-hidden>
    {PATHS.map((path, index) => (
      <LoopingView key={index} path={path} duration={ROUND} isMoving>
        <View style={styles.dot} />
      </LoopingView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.fillBrand },
});
