import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';

const PATTERN_CONFIG = { ICON_COUNT: 80, FLOAT_DURATION_X: 12_500, FLOAT_DURATION_Y: 9000 };

const REACH = 40;
const TURN = 40;

const ICONS = Array.from({ length: PATTERN_CONFIG.ICON_COUNT }, (_, index) => index);

/** Moves away and back, and slows down where it turns. */
const drift = (progress: number) => (-REACH * (1 - Math.cos(progress * 2 * Math.PI))) / 2;

const HairDryer = ({ turn }: { turn: number }) => (
  <View style={[styles.icon, { transform: [{ rotate: `${turn}deg` }] }]}>
    <Svg width="100%" height="100%" viewBox="0 0 50 50">
      <Path d="M22 27h10l-3 19a3 3 0 0 1-3 2.5h-3a3 3 0 0 1-3-3.5z" fill="#E56B9B" />
      <Path d="M17 10l-13 3v14l13 3z" fill="#FFC2D6" />
      <Circle cx={28} cy={20} r={14} fill="#FF9CBE" />
      <Circle cx={28} cy={20} r={7} fill="#fff" opacity={0.7} />
      <Rect x={23.5} y={33} width={5} height={5} rx={1.5} fill="#fff" />
    </Svg>
  </View>
);

/** The pattern behind the play button. It drifts at different speeds horizontally and vertically. */
export const HairDryers = ({ isShown }: { isShown: boolean }) => {
  const isMoving = useCanAnimate() && isShown;
  return (
    <View aria-hidden pointerEvents="none" style={styles.layer}>
      <LoopingView
        path={(progress) => ({ x: drift(progress) })}
        duration={2 * PATTERN_CONFIG.FLOAT_DURATION_X}
        isMoving={isMoving}
        style={styles.filled}
      >
        <LoopingView
          path={(progress) => ({ y: drift(progress), scale: 1.1 })}
          duration={2 * PATTERN_CONFIG.FLOAT_DURATION_Y}
          isMoving={isMoving}
          style={[styles.filled, styles.pattern]}
        >
          {ICONS.map((index) => (
            <HairDryer key={index} turn={index * TURN} />
          ))}
        </LoopingView>
      </LoopingView>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: moderateScale(-30),
    left: moderateScale(-30),
    width: '130%',
    height: '160%',
    padding: moderateScale(5),
    opacity: 0.8,
  },
  filled: { flex: 1 },
  pattern: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignContent: 'center' },
  icon: { width: moderateScale(50), height: moderateScale(50), margin: moderateScale(5) },
});
