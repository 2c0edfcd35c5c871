import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';

const LOOP_MS = 3600;
/** A star's orbit around the ball. The star is larger in front of it. */
const orbit =
  (start: number): LoopPath =>
  (progress) => {
    const angle = (progress + start) * 2 * Math.PI;
    return { x: 46 * Math.cos(angle), y: 15 * Math.sin(angle), scale: 1 + 0.4 * Math.sin(angle) };
  };

const STARS = [
  { color: '#FFC93C', path: orbit(0) },
  { color: '#FF7FB0', path: orbit(1 / 3) },
  { color: '#5AC8FA', path: orbit(2 / 3) },
];

/** A crystal ball circled by stars, drawn at 120 by 120 points and scaled to `size`. */
export const SearchingStars = ({ size }: { size: number }) => {
  const isMoving = useCanAnimate();
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <View style={[styles.drawing, { transform: [{ scale: size / 120 }] }]}>
        <Svg width={120} height={120} viewBox="0 0 120 120" style={[StyleSheet.absoluteFill]}>
          <Path d="M30 96h60l9 14q-39 10-78 0z" fill="#7A4FD0" />
          <Circle cx={60} cy={56} r={42} fill="#B18DFF" />
          <Circle cx={60} cy={56} r={42} fill="#905DFF" opacity={0.45} />
          <Path d="M28 62q16-12 32 0t32-3q-4 34-32 36-28-2-32-33z" fill="#fff" opacity={0.25} />
          <Path d="M34 42q7-14 20-18" stroke="#fff" strokeWidth={5} strokeLinecap="round" fill="none" opacity={0.8} />
        </Svg>
        {STARS.map(({ color, path }) => (
          <View key={color} style={styles.middle}>
            <LoopingView path={path} duration={LOOP_MS} isMoving={isMoving}>
              <Svg width={20} height={20} viewBox="0 0 20 20">
                <Path d="M10 0l2.6 7.400L20 10l-7.4 2.600L10 20l-2.6-7.400L0 10l7.4-2.600z" fill={color} />
              </Svg>
            </LoopingView>
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  drawing: { width: 120, height: 120, transformOrigin: 'top left' },
  middle: { position: 'absolute', left: 50, top: 46 },
});
