import { useEffect, useRef, useState } from 'react';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SLIDE_IN_MS } from './Window';

const DARKEN = { duration: 240 };
const LIGHTEN = { duration: 150 };

/**
 * Whether a modal is shown, and how dark its backdrop is (0 to 1). The backdrop darkens once the sheet has slid in, and the
 * window closes when it is light again. `fadeOut` closes it even if the caller doesn't change `visible`.
 */
export const useModalFade = (visible: boolean) => {
  const [isShown, setShown] = useState(visible);
  const darkness = useSharedValue(0);
  // Numbers the closings: after a new opening, the end of an earlier closing must not hide the window.
  const closing = useRef(0);

  const completeClose = (turn: number) => {
    if (turn === closing.current) setShown(false);
  };

  const fadeOut = () => {
    const turn = ++closing.current;
    darkness.set(
      withTiming(0, LIGHTEN, (isFinished) => {
        if (isFinished) scheduleOnRN(completeClose, turn);
      }),
    );
  };

  useEffect(() => {
    if (!visible) {
      if (isShown) fadeOut();
      return;
    }
    closing.current++;
    cancelAnimation(darkness);
    setShown(true);
    const start = setTimeout(() => darkness.set(withTiming(1, DARKEN)), SLIDE_IN_MS);
    return () => clearTimeout(start);
  }, [visible]);

  return { isShown, darkness, fadeOut };
};
