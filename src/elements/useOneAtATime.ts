import { useRef, useState } from 'react';
import { isCalledOff, reportError } from '@/platform/errorReports/reportError';
import { keepPressedPlace } from '@/platform/gestures/pressPause';
import { haptics } from './haptics';

/**
 * Runs one thing at a time: a second press comes before the button is drawn disabled. What fails is felt and reported,
 * not raised. Where it was pressed another button may stand afterwards, which the next tap didn't mean: it is left out,
 * unless the same one is pressed again and again, as a counter's "plus" (`repeatable`).
 */
export const useOneAtATime = () => {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const run = async (act: () => unknown, kind?: 'repeatable') => {
    if (isRunning.current) return;
    isRunning.current = true;
    const endAtPlace = keepPressedPlace();
    setBusy(true);
    try {
      await act();
    } catch (error) {
      if (!isCalledOff(error)) haptics.error();
      reportError(error);
    }
    isRunning.current = false;
    setBusy(false);
    if (kind !== 'repeatable') endAtPlace();
  };
  return { run, isBusy };
};
