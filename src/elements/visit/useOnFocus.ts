import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { useIsInFront } from './VisitProvider';

/** Calls `act` each time this page comes to the front, also when the user returns to the app. */
export const useOnFocus = (act: () => void) => {
  const isInFront = useIsInFront();
  const handleFocus = useEffectEvent(act);
  useEffect(() => {
    if (!isInFront) return;
    handleFocus();
    return onAppStateChange((state) => {
      if (state === 'active') handleFocus();
    });
  }, [isInFront]);
};
