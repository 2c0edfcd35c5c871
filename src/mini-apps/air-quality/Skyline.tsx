import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient as Gradient, Path, Rect, Stop } from 'react-native-svg';
import { hexToRgba } from '@/elements/colors/hexToRgba';
import { LinearGradient } from '@/elements/LinearGradient';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';
import { LoopingView } from '@/platform/motion/LoopingView';
import { bandOf } from './scale/bands';

const HAZE = '#BEB9AD';
/** Larger than any tile, which cuts off the rest. */
const SIZE = 240;

const TOWERS = [
  { x: 0, top: 142, width: 34, color: '#5E83B5' },
  { x: 30, top: 104, width: 30, color: '#4A6FA3' },
  { x: 64, top: 126, width: 26, color: '#5E83B5' },
  { x: 88, top: 84, width: 34, color: '#3F6296' },
  { x: 126, top: 118, width: 28, color: '#587DB0' },
  { x: 152, top: 96, width: 30, color: '#456A9E' },
  { x: 186, top: 134, width: 54, color: '#5E83B5' },
];

const CLOUD = 'M12 30a10 10 0 0 1 0-20 15 15 0 0 1 28-3 11 11 0 0 1 15 11c0 7-5 12-12 12z';

type CloudProps = { top: number; from: number; size: number; duration: number; isMoving: boolean };

/** Drifts across the picture. */
const Cloud = ({ top, from, size, duration, isMoving }: CloudProps) => (
  <LoopingView
    path={(progress) => {
      const way = (progress + from) % 1;
      return { x: way * (SIZE + size) - size, opacity: Math.min(1, 8 * way, 8 * (1 - way)) };
    }}
    duration={duration}
    isMoving={isMoving}
    style={[styles.moving, { top }]}
  >
    <Svg width={size} height={size / 2} viewBox="0 0 60 32">
      <Path d={CLOUD} fill="#fff" opacity={0.85} />
    </Svg>
  </LoopingView>
);

const Town = () => {
  const sky = useId();
  return (
    <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} style={[StyleSheet.absoluteFill]}>
      <Defs>
        <Gradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#58A6F0" />
          <Stop offset="0.75" stopColor="#CDE8FF" />
        </Gradient>
      </Defs>
      <Rect width={SIZE} height={SIZE} fill={`url(#${sky})`} />
      <Circle cx={172} cy={52} r={17} fill="#FFE08A" />
      <Path d="M105 84V58M167 96V78" stroke="#3F6296" strokeWidth={2.5} />
      {TOWERS.map(({ x, top, width, color }) => (
        <Rect key={x} x={x} y={top} width={width} height={SIZE - top} fill={color} />
      ))}
      {TOWERS.map(({ x, top, width }) => (
        <Path
          key={x}
          d={`M${x + 7} ${top + 12}V${SIZE}M${x + width - 8} ${top + 12}V${SIZE}`}
          stroke="#FFE9A8"
          strokeWidth={4}
          strokeDasharray="5 9"
          opacity={0.7}
        />
      ))}
      <Rect y={188} width={SIZE} height={52} fill="#6FAE7C" />
      <Rect y={180} width={SIZE} height={7} fill="#D5DCE4" />
      <Path d="M20 187v53M80 187v53M140 187v53M200 187v53" stroke="#D5DCE4" strokeWidth={6} />
    </Svg>
  );
};

/** A train that crosses the town, stays out of sight for a while, and comes again. */
const Train = ({ isMoving }: { isMoving: boolean }) => (
  <LoopingView
    path={(progress) => ({ x: Math.min(1, progress * 1.6) * (SIZE + 90) - 90 })}
    duration={9000}
    isMoving={isMoving}
    style={styles.train}
  >
    <Svg width={84} height={14} viewBox="0 0 84 14">
      <Path d="M4 0h76l4 6v7H0V4z" fill="#F7F9FC" />
      <Path d="M0 9h84" stroke="#E8463A" strokeWidth={2} />
      <Path d="M8 4.500h70" stroke="#3B5B86" strokeWidth={4} strokeDasharray="9 3" />
    </Svg>
  </LoopingView>
);

/** The town, in haze that depends on the air quality. */
export const Skyline = ({ aqi }: { aqi: number }) => {
  const isMoving = useCanAnimate();
  const { haze } = bandOf(aqi);
  return (
    <View aria-hidden style={styles.tile}>
      <View style={styles.picture}>
        <Town />
        <Cloud top={24} from={0.3} size={64} duration={26_000} isMoving={isMoving} />
        <Cloud top={62} from={0.75} size={44} duration={19_000} isMoving={isMoving} />
        <Train isMoving={isMoving} />
      </View>
      <LinearGradient
        colors={[hexToRgba(HAZE, haze), hexToRgba(HAZE, haze * 0.85), hexToRgba(HAZE, haze * 0.65)]}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.fillSecondary,
  },
  picture: { width: SIZE, height: SIZE, marginBottom: -30 },
  moving: { position: 'absolute', left: 0 },
  train: { position: 'absolute', left: 0, top: 167 },
});
