import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

const SWINGS = [-6, 6, -4, 4, -2, 2, 0];

/** Shakes the title whenever `key` changes, except to 0, to show that something was refused. */
export const useTitleShake = (key = 0) => {
  const shift = useSharedValue(0);
  useEffect(() => {
    if (key) shift.set(withSequence(...SWINGS.map((to) => withTiming(to, { duration: 45 }))));
  }, [key]);
  return useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
};
