import { useEffect } from 'react';
import { pausePresses } from '@/platform/gestures/pressPause';

const windows = new Set<object>();

/** Whether a dialog or a sheet lies over the page. */
export const isWindowOpen = () => windows.size > 0;

/** Returns what ends it. */
const registerWindow = () => {
  const window = {};
  windows.add(window);
  // Until it is drawn, the taps that follow would still go to the page below.
  pausePresses();
  return () => {
    // The page below comes up under the finger that closed it.
    if (windows.delete(window)) pausePresses();
  };
};

export const useRegisterWindow = (isOpen: boolean) =>
  useEffect(() => (isOpen ? registerWindow() : undefined), [isOpen]);
