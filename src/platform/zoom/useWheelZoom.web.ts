import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import type { WheelZoom } from './types';

/** The wheel reports no end: this long without a turn, in milliseconds, is one. */
const WHEEL_IDLE_MS = 250;

/** The wheel with the control key held, which is also what a touchpad makes of two fingers. */
export const useWheelZoom = (view: RefObject<View | null>, { isReady, onStart, onZoom, onEnd }: WheelZoom): void => {
  const start = useEffectEvent(onStart);
  const zoom = useEffectEvent(onZoom);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const element = view.current as HTMLElement | null;
    if (!isReady || !element) return;
    let factor = 1;
    let pause: ReturnType<typeof setTimeout> | undefined;

    const rest = () => {
      pause = undefined;
      factor = 1;
      end();
    };
    const turn = (event: WheelEvent) => {
      if (!event.ctrlKey) return;
      event.preventDefault();
      if (pause === undefined) {
        const { left, top } = element.getBoundingClientRect();
        start(event.clientX - left, event.clientY - top);
      }
      clearTimeout(pause);
      pause = setTimeout(rest, WHEEL_IDLE_MS);
      factor *= Math.exp(-event.deltaY / 100);
      zoom(factor);
    };
    element.addEventListener('wheel', turn, { passive: false });
    return () => {
      element.removeEventListener('wheel', turn);
      clearTimeout(pause);
    };
  }, [isReady, view]);
};
