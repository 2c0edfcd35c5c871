/*
 * Draws grey placeholder shapes over the whole area of its parent: one large block in the upper
 * half and rows of bars with a square-like piece in the lower half. A single shared value fades
 * all of them together, so they pulse in step.
 */
import { useEffect } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { DEVICE_HEIGHT } from '@/base/config';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { colors } from '@/elements/theme';

/**
 * The height of a row's three bars with their gaps: 40 + 40 + 30 + 2 * 13 = 136. Keep it in step
 * with the bars, as the number of rows depends on it.
 */
const ROW = 136;
/**
 * Lies between the rows and also between the two halves. On a screen 800 high, 400 / (136 + 32) is
 * 2.38, so two rows are drawn.
 */
const GAP = 32;

/** As many rows as fit into half of the screen. */
const ROWS = Array.from({ length: Math.floor(DEVICE_HEIGHT / 2 / (ROW + GAP)) }, (_, index) => index);

const Piece = ({ width = '100%', height }: { width?: DimensionValue; height: DimensionValue }) => (
  <View style={[styles.piece, { width, height }]} />
);

/** The outlines of a page, shown while a campaign's web page loads. */
export const HighlightShimmerLoader = () => {
  const light = useSharedValue(1);
  const breathe = useAnimatedStyle(() => ({ opacity: light.get() }));
  useEffect(() => {
    // Fades from 1 to 0.45 in 900 ms and back again: -1 repeats without end, and `true` reverses
    // every other run instead of jumping back to 1.
    light.set(withRepeat(withTiming(0.45, { duration: 900 }), -1, true));
  }, [light]);
  return (
    <SafeAreaViewFixed edges={['bottom']} style={styles.layer}>
      <Animated.View style={[styles.column, breathe]}>
        <View style={styles.half}>
          <Piece height="100%" />
        </View>
        <View style={[styles.half, styles.rows]}>
          {ROWS.map((row) => (
            <View key={row} style={styles.row}>
              <View style={styles.bars}>
                <Piece height={40} />
                <Piece height={40} />
                <Piece height={30} />
              </View>
              <Piece width={100} height={96} />
            </View>
          ))}
        </View>
      </Animated.View>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.fillLight },
  column: { flex: 1, gap: GAP },
  half: { flex: 1 },
  rows: { gap: GAP, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 16 },
  bars: { flex: 1, gap: 13 },
  piece: { borderRadius: 8, backgroundColor: colors.fillGrayLight },
});
