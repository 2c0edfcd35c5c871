/*
 * Runs one value from 0 to 1 at a steady speed, over and over, and derives position, scale and
 * opacity from it by interpolating between the sampled steps of the path. The effect starts the
 * loop while `isMoving` is true and ends it when its inputs change or the view unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { LoopingViewProps } from './LoopingViewProps';
import { sampleLoopPath } from './loopPath';

/** Moves its content along the same path, again and again. */
export const LoopingView = ({ path, duration, isMoving, children, style }: LoopingViewProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isMoving) return;
    const rounds = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    rounds.start();
    return () => {
      rounds.stop();
      // Stopping alone would leave the view wherever it was; 0 puts it back where the path starts.
      progress.setValue(0);
    };
  }, [progress, duration, isMoving]);

  const steps = sampleLoopPath(path);
  const inputRange = steps.map(({ at }) => at);
  const along = (part: 'x' | 'y' | 'scale' | 'opacity') =>
    progress.interpolate({ inputRange, outputRange: steps.map((step) => step[part]) });
  const transform = [{ translateX: along('x') }, { translateY: along('y') }, { scale: along('scale') }];
  return <Animated.View style={[style, { opacity: along('opacity'), transform }]}>{children}</Animated.View>;
};
