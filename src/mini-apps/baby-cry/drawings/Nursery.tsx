import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { SvgGradient } from '@/elements/pictures/SvgGradient';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import { BabyHead } from './BabyHead';

const wave = (progress: number) => Math.sin(progress * 2 * Math.PI);

const STAR = 'M0-11 3.2-3.8 11-3 5.1 2.2 6.8 9.9 0 6l-6.8 3.9 1.7-7.7L-11-3l7.8-.8z';

const Room = () => {
  const wall = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 420" preserveAspectRatio="xMidYMid slice">
      <SvgGradient id={wall} from="#7FB4E8" to="#F6D9C6" />
      <Rect width={390} height={420} fill={`url(#${wall})`} />
      <Rect x={262} y={54} width={98} height={116} rx={10} fill="#DDF0FF" stroke="#fff" strokeWidth={8} />
      <Path d="M311 58v108M266 112h90" stroke="#fff" strokeWidth={6} />
      <Circle cx={336} cy={86} r={12} fill="#FFE08A" />
      <Path d="M0 378h390v42H0z" fill="#D9A77F" />
    </Svg>
  );
};

/** The toys that hang above the bed. */
const Mobile = () => (
  <Svg width={170} height={150} viewBox="0 0 170 150">
    <Path d="M85 0v30M25 42q60-26 120 0M25 42v46M85 32v76M145 42v38" stroke="#fff" strokeWidth={3} fill="none" />
    <G x={25} y={98}>
      <Path d={STAR} fill="#FFE08A" />
    </G>
    <Path d="M92 110a15 15 0 1 0 5 25 18 18 0 0 1-5-25z" fill="#FFB9D0" />
    <G x={145} y={90}>
      <Path d={STAR} fill="#9FE3C0" />
    </G>
  </Svg>
);

const Baby = () => (
  <Svg width={230} height={210} viewBox="0 0 230 210">
    <Path d="M28 196q0-62 87-62t87 62v14H28z" fill="#8FC6F2" />
    <Path d="M28 196q0-62 87-62t87 62" stroke="#fff" strokeWidth={5} strokeDasharray="4 9" fill="none" />
    <G x={25} y={-14} scale={1.5}>
      <BabyHead face="hungry" />
    </G>
  </Svg>
);

/** A baby cries in bed, while the toys above it sway. */
export const Nursery = ({ isMoving }: { isMoving: boolean }) => {
  const isAnimated = useCanAnimate() && isMoving;
  return (
    <View aria-hidden style={styles.room}>
      <View style={StyleSheet.absoluteFill}>
        <Room />
      </View>
      <LoopingView
        path={(progress) => ({ x: 9 * wave(progress) })}
        duration={5200}
        isMoving={isAnimated}
        style={styles.mobile}
      >
        <Mobile />
      </LoopingView>
      <LoopingView
        path={(progress) => ({ x: 3 * wave(2 * progress), y: 2 * wave(3 * progress) })}
        duration={2600}
        isMoving={isAnimated}
        style={styles.baby}
      >
        <Baby />
      </LoopingView>
      <View style={styles.rail} />
    </View>
  );
};

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  mobile: { position: 'absolute', top: 0, left: 40 },
  baby: { position: 'absolute', bottom: 34, right: 6 },
  rail: { position: 'absolute', left: 0, right: 0, bottom: 26, height: 16, backgroundColor: '#fff' },
});
