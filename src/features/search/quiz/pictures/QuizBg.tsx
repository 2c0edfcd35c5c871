import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { DEVICE_HEIGHT } from '@/base/config';

export const QuizBg = () => {
  const id = useId();
  return (
    <View pointerEvents="none" style={styles.area}>
      <Svg
        width="100%"
        height="100%"
        viewBox="0 0 390 844"
        preserveAspectRatio="xMidYMin slice"
        fill="none"
        aria-hidden
      >
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#BFE4FF" />
            <Stop offset="0.45" stopColor="#E9F5FF" />
            <Stop offset="1" stopColor="#F5F8FA" />
          </LinearGradient>
        </Defs>
        <Rect width="390" height="844" fill={`url(#${id})`} />
        <Circle cx="342" cy="44" r="96" fill="#fff" opacity="0.3" />
        <Circle cx="30" cy="150" r="64" fill="#fff" opacity="0.28" />
        <Path d="M62 62h14M69 55v14M316 150h12M322 144v12" stroke="#fff" strokeWidth="4" strokeLinecap="round" />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ area: { position: 'absolute', top: 0, left: 0, right: 0, height: DEVICE_HEIGHT } });
