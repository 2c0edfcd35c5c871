import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { paginationShift } from './paginationShift';
import { LightTheme } from './theme';

type Props = {
  index: number;
  count: number;
  width: number;
  height: number;
  progress: SharedValue<number>;
  horizontal: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One dot; its fill slides in from the dot before and out to the next one. */
export const PaginationItem = ({
  index,
  count,
  width,
  height,
  progress,
  horizontal,
  dotStyle,
  activeDotStyle,
  children,
}: Props) => {
  const length = horizontal ? width : height;
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: paginationShift(progress.get(), index, count, length) }],
  }));
  return (
    <View style={[styles.dot, { width, height }, !horizontal && styles.turned, dotStyle]}>
      <Animated.View style={[styles.fill, activeDotStyle, slide]}>{children}</Animated.View>
    </View>
  );
};

const { glassLight, fillLight } = LightTheme.colors;

const styles = StyleSheet.create({
  dot: { overflow: 'hidden', borderRadius: 5, backgroundColor: glassLight },
  turned: { transform: [{ rotate: '90deg' }] },
  fill: { flex: 1, backgroundColor: fillLight },
});
