import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Ellipse, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';

const QX_CARE_BG_HEIGHT = moderateScale(360, 1);

/** The background at the top of a surgery's page. It scrolls away with the content. */
export const VuDuzaBg = () => {
  // Unique, as another surgery's page with the same gradients may be open below this one.
  const id = useId();
  return (
    <View aria-hidden pointerEvents="none" style={styles.background}>
      <Svg width="100%" height="100%" viewBox="0 0 390 360" preserveAspectRatio="xMidYMid slice">
        <Defs>
          <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#2C4C8C" />
            <Stop offset="1" stopColor="#2C4C8C" stopOpacity="0" />
          </LinearGradient>
          <RadialGradient id={`${id}light`} cx="0.5" cy="0.5" r="0.5">
            <Stop offset="0" stopColor="#8FB4FF" stopOpacity="0.45" />
            <Stop offset="1" stopColor="#8FB4FF" stopOpacity="0" />
          </RadialGradient>
        </Defs>
        <Rect width="390" height="360" fill={`url(#${id}sky)`} />
        <Ellipse cx="310" cy="60" rx="210" ry="150" fill={`url(#${id}light)`} />
        <Path d="M0 210C90 150 170 260 260 190S370 130 390 120" stroke="#C9DBFF" strokeOpacity="0.25" fill="none" />
        <Path d="M0 240C100 180 180 285 275 215S375 160 390 150" stroke="#C9DBFF" strokeOpacity="0.15" fill="none" />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: QX_CARE_BG_HEIGHT, zIndex: 0 },
});
