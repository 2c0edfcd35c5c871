import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '@/elements/theme';
import { useCanAnimate } from '@/elements/useCanAnimate';

/** Pulses while the microphone is on. */
export const RecordingDot = () => {
  const canAnimate = useCanAnimate();
  const opacity = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    if (!canAnimate) return;
    opacity.set(withRepeat(withTiming(0.3, { duration: 600 }), -1, true));
    return () => {
      cancelAnimation(opacity);
      opacity.set(1);
    };
  }, [canAnimate, opacity]);
  return <Animated.View style={[styles.dot, pulse]} />;
};

const styles = StyleSheet.create({
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.fillError },
});
