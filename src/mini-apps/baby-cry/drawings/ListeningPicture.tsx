import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import type { LoopPath } from '@/platform/motion/loopPath';
import { BabyHead } from './BabyHead';

const LOOP_MS = 2700;

/** A sound wave that spreads and fades. `from` shifts its start within the loop. */
const ring =
  (from: number): LoopPath =>
  (progress) => {
    const way = (progress + from) % 1;
    return { scale: 0.6 + 0.4 * way, opacity: 0.5 * Math.sin(Math.PI * way) };
  };
const RINGS = [0, 1 / 3, 2 / 3].map(ring);

/** A crying baby with sound waves around it. */
export const ListeningPicture = ({ size }: { size: number }) => {
  const isMoving = useCanAnimate();
  return (
    <View aria-hidden style={[styles.picture, { width: size, height: size }]}>
      {RINGS.map((path, index) => (
        <LoopingView key={index} path={path} duration={LOOP_MS} isMoving={isMoving} style={StyleSheet.absoluteFill}>
          <View style={[styles.ring, { borderRadius: size / 2 }]} />
        </LoopingView>
      ))}
      <Svg width={size * 0.6} height={size * 0.6} viewBox="0 0 120 120">
        <Circle cx={60} cy={60} r={60} fill={colors.fillSeptenary} />
        <BabyHead face="belly_pain" />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center' },
  ring: { flex: 1, borderWidth: 5, borderColor: colors.gradientCategoryTagsErrorStart },
});
