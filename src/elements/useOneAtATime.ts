import { useRef, useState } from 'react';
import { haptics } from './haptics';

/** Runs one thing at a time: a second press comes before the button is drawn disabled. What fails is felt, not raised. */
export const useOneAtATime = () => {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const run = async (act: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    await act().catch(haptics.error);
    isRunning.current = false;
    setBusy(false);
  };
  return { run, isBusy };
};
