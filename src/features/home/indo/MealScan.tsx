import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { ScanLight } from '@/elements/pictures/ScanLight';
import { moderateScale } from '@/elements/scaling';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopStep } from '@/platform/motion/loopPath';
import { ToolDrawing } from '../aiTools/ToolDrawing';
import { MEAL_SCAN_SIZE as SIZE } from './mealScanSize';

const LOOP_MS = 6400;
const REACH = moderateScale(20);

const wave = (progress: number) => Math.cos(progress * 2 * Math.PI);

/** Moves down over the meal and up again, and fades where it turns. */
const light = (progress: number): LoopStep => ({
  y: -REACH * wave(progress),
  opacity: 0.95 - 0.8 * wave(progress) ** 4,
});

/** The meal grows a little while the light is on it. */
const meal = (progress: number): LoopStep => ({ scale: 1 + 0.03 * (1 - wave(progress) ** 2) });

/** A star that lights up once in each loop, as if the light had found something. */
const sparkle =
  (from: number) =>
  (progress: number): LoopStep => {
    const part = (progress - from) / 0.3;
    const glow = part > 0 && part < 1 ? Math.sin(part * Math.PI) : 0;
    return { opacity: glow, scale: 0.6 + 0.4 * glow };
  };

const STAR = 'M6 0l1.5 4.5L12 6 7.5 7.5 6 12 4.5 7.5 0 6l4.5-1.5z';

type StarProps = { from: number; isMoving: boolean; left: number; top: number };

const Star = ({ from, isMoving, left, top }: StarProps) => (
  <View style={[styles.star, { left: SIZE * left, top: SIZE * top }]}>
    <LoopingView path={sparkle(from)} duration={LOOP_MS} isMoving={isMoving}>
      <Svg width={STAR_SIZE} height={STAR_SIZE} viewBox="0 0 12 12" opacity={isMoving ? 1 : 0}>
        <Path d={STAR} fill="#FFC94D" />
      </Svg>
    </LoopingView>
  </View>
);

/** A meal under a scanning light. It stands still while it is out of sight, and for users who want less motion. */
export const MealScan = ({ isSeen }: { isSeen: boolean }) => {
  const isMoving = useCanAnimate() && isSeen;
  return (
    <View style={styles.picture} aria-hidden>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 62 62" fill="none" style={[StyleSheet.absoluteFill]}>
        <Rect x="4" y="4" width="54" height="54" rx="14" fill="#FFF6E6" />
        <Path
          d="M4 17v-1A12 12 0 0 1 16 4h1M45 4h1a12 12 0 0 1 12 12v1M58 45v1a12 12 0 0 1-12 12h-1M17 58h-1A12 12 0 0 1 4 46v-1"
          stroke="#338BFF"
          strokeWidth="2.4"
          strokeLinecap="round"
        />
      </Svg>
      <LoopingView path={meal} duration={LOOP_MS} isMoving={isMoving}>
        <ToolDrawing id="calorie_tracker" size={SIZE * 0.68} />
      </LoopingView>
      <LoopingView path={light} duration={LOOP_MS} isMoving={isMoving} style={styles.light}>
        <ScanLight width={SIZE * 0.8} height={BAND} />
      </LoopingView>
      <Star from={0.18} isMoving={isMoving} left={0.14} top={0.2} />
      <Star from={0.66} isMoving={isMoving} left={0.66} top={0.62} />
    </View>
  );
};

const BAND = SIZE * 0.26;
const STAR_SIZE = SIZE * 0.2;

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  light: { position: 'absolute', left: SIZE * 0.1, top: (SIZE - BAND) / 2 },
  star: { position: 'absolute' },
});
