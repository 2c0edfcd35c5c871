import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { SlidingViewProps } from './SlidingViewProps';

/** Slides its content up or down whenever `shift` changes; with a `duration` of 0 it jumps. */
export const SlidingView = ({ shift, duration, children }: SlidingViewProps) => {
  const [place] = useState(() => new Animated.Value(shift));
  useEffect(() => {
    const slide = Animated.timing(place, {
      toValue: shift,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [place, shift, duration]);
  return <Animated.View style={{ transform: [{ translateY: place }] }}>{children}</Animated.View>;
};
