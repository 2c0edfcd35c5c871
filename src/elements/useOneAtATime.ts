import { useEffect, useRef, useState } from 'react';
import { failureWords } from '@/api/client/failureWords';
import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { isCalledOff, reportError } from '@/platform/errorReports/reportError';
import { keepPressedPlace } from '@/platform/gestures/pressPause';
import { haptics } from './haptics';
import { useToast } from './toast/useToast';
import { useVisit } from './visit/Place';
import { useKept } from './visit/useKept';

/**
 * Runs one thing at a time: a second press comes before the button is drawn disabled. What fails is told, not
 * raised. Where it was pressed another button may stand afterwards, which the next tap didn't mean: it is left out,
 * unless the same one is pressed again and again, as a counter's "plus" (`repeatable`).
 */
export const useOneAtATime = () => {
  const visit = useVisit();
  const toast = useToast();
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  // A window's buttons are taken away while another page covers it. The new ones wait for what the old ones began.
  const [left, setLeft] = useKept('work of former buttons', 0);
  const leave = useRef(() => {});
  useEffect(() => () => leave.current(), []);

  /** A window would hide a toast. */
  const tell = (words: string) => {
    if (visit !== visit.page) return showAlert(i18n.t('texts.error'), words);
    toast.hideAll();
    toast.show(words, { type: 'danger' });
  };

  const run = async (act: () => unknown, kind?: 'repeatable') => {
    if (isRunning.current || left > 0) return;
    isRunning.current = true;
    let isLeft = false;
    leave.current = () => {
      isLeft = isRunning.current && !visit.isInFront();
      if (isLeft) setLeft((count) => count + 1);
    };
    const endAtPlace = keepPressedPlace();
    setBusy(true);
    try {
      await act();
    } catch (error) {
      if (!isCalledOff(error)) haptics.error();
      reportError(error);
      const words = failureWords(error);
      if (words) visit.goOn(() => tell(words));
    }
    isRunning.current = false;
    setBusy(false);
    if (isLeft) setLeft((count) => count - 1);
    if (kind !== 'repeatable') endAtPlace();
  };
  return { run, isBusy: isBusy || left > 0 };
};
