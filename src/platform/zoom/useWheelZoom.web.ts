import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import type { WheelZoom } from './types';

/** The wheel doesn't report its end: it counts as ended when it rests this long. */
const WHEEL_IDLE_MS = 250;

/** Zooms by the wheel with the control key. Browsers report a pinch on a touchpad in the same way. */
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
