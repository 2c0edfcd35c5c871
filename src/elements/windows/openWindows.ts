import { useEffect } from 'react';
import { pausePresses } from '@/platform/gestures/pressPause';

const windows = new Set<object>();

/** Whether a dialog or a sheet lies over the page. */
export const isWindowOpen = () => windows.size > 0;

/** Returns a function that unregisters the window. */
const registerWindow = () => {
  const window = {};
  windows.add(window);
  // Until the window is drawn, further taps would go to the page below.
  pausePresses();
  return () => {
    // The page below appears under the finger that closed the window.
    if (windows.delete(window)) pausePresses();
  };
};

export const useRegisterWindow = (isOpen: boolean) =>
  useEffect(() => (isOpen ? registerWindow() : undefined), [isOpen]);
