import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopingViewProps } from './LoopingViewProps';
import { sampleLoopPath } from './loopPath';

/** Animated by the browser, so it costs the page no work. It pauses while it is out of sight. */
export const LoopingView = ({ path, duration, isMoving, children, style }: LoopingViewProps) => {
  const view = useRef<View>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!element || !isMoving) return;
    const frames = sampleLoopPath(path).map(({ at, x, y, scale, opacity }) => ({
      offset: at,
      opacity,
      transform: `translate(${x}px, ${y}px) scale(${scale})`,
    }));
    const rounds = element.animate(frames, { duration, iterations: Number.POSITIVE_INFINITY });
    const sight = new IntersectionObserver(([entry]) => (entry?.isIntersecting ? rounds.play() : rounds.pause()));
    // The animation may move the element itself out of sight.
    sight.observe(element.parentElement ?? element);
    return () => {
      sight.disconnect();
      rounds.cancel();
    };
  }, [duration, isMoving]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
