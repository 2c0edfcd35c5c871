import { StyleSheet, View } from 'react-native';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';
import { disc } from './shapes';
import { colors } from './theme';

const WAVE_MS = 1200;

/** A wave: each dot rises a little after the one before it. */
const rise =
  (place: number): LoopPath =>
  (progress) => {
    const height = Math.max(0, Math.sin((progress - place * 0.15) * 2 * Math.PI));
    return { y: -4 * height, opacity: 0.4 + 0.6 * height };
  };
const PATHS = [0, 1, 2].map(rise);

/** Shown while the assistant is writing or a search is running. */
export const BusyDots = () => (
  <View style={styles.row} aria-hidden>
    {PATHS.map((path, index) => (
      <LoopingView key={index} path={path} duration={WAVE_MS} isMoving>
        <View style={styles.dot} />
      </LoopingView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, height: 18, alignItems: 'center', justifyContent: 'center' },
  dot: { ...disc(6), backgroundColor: colors.fillBrand },
});
