import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { useIsInFront } from './VisitProvider';

/** Does something each time that the place comes to the front, alone or with the whole app. */
export const useOnFocus = (act: () => void) => {
  const isInFront = useIsInFront();
  const look = useEffectEvent(act);
  useEffect(() => {
    if (!isInFront) return;
    look();
    return onAppStateChange((state) => {
      if (state === 'active') look();
    });
  }, [isInFront]);
};
