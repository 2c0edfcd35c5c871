import { useEffect, useRef, useState } from 'react';
import { formatFailure } from '@/api/client/formatFailure';
import { i18n } from '@/base/texts/i18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { isAbortError, reportError } from '@/platform/errorReports/reportError';
import { createSpotPause } from '@/platform/gestures/pressPause';
import { haptics } from './haptics';
import { useToast } from './toast/useToast';
import { useVisitState } from './visit/useVisitState';
import { useVisit } from './visit/VisitProvider';

/**
 * Runs one action at a time, as a second press can come before the button is drawn disabled. Errors are shown to the user and
 * not thrown. Afterwards presses on the same spot are ignored for a moment, as another button may have appeared there. With
 * `repeatable` they count, for buttons that are pressed again and again, such as a counter's "plus".
 */
export const useOneAtATime = () => {
  const visit = useVisit();
  const toast = useToast();
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  // While another page covers a window, its buttons are unmounted. The new ones wait for the actions of the old ones.
  const [orphanedRuns, setOrphanedRuns] = useVisitState('work of former buttons', 0);
  const handleUnmount = useRef(() => {});
  useEffect(() => () => handleUnmount.current(), []);

  /** Shows a toast, or an alert in a window, as that would cover the toast. */
  const showError = (message: string) => {
    if (visit !== visit.page) return showAlert(i18n.t('texts.error'), message);
    toast.hideAll();
    toast.show(message, { type: 'danger' });
  };

  const run = async (act: () => unknown, kind?: 'repeatable') => {
    if (isRunning.current || orphanedRuns > 0) return;
    isRunning.current = true;
    let isOrphaned = false;
    handleUnmount.current = () => {
      isOrphaned = isRunning.current && !visit.isInFront();
      if (isOrphaned) setOrphanedRuns((count) => count + 1);
    };
    const pauseSpot = createSpotPause();
    setBusy(true);
    try {
      await act();
    } catch (error) {
      if (!isAbortError(error)) haptics.error();
      reportError(error);
      const message = formatFailure(error);
      if (message) visit.runWhenInFront(() => showError(message));
    }
    isRunning.current = false;
    setBusy(false);
    if (isOrphaned) setOrphanedRuns((count) => count - 1);
    if (kind !== 'repeatable') pauseSpot();
  };
  return { run, isBusy: isBusy || orphanedRuns > 0 };
};
