import { useEffect } from 'react';

const windows = new Set<object>();

/** Whether a dialog or a sheet lies over the page. */
export const isWindowOpen = () => windows.size > 0;

/** Returns what ends it. */
export const countWindow = () => {
  const window = {};
  windows.add(window);
  return () => {
    windows.delete(window);
  };
};

export const useCountedWindow = (isOpen: boolean) => useEffect(() => (isOpen ? countWindow() : undefined), [isOpen]);
