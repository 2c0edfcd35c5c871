import { useEffect, useState } from 'react';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import { wasAnySplashShown } from './frequency';
import { findSplash, prepareMainSplash, type SplashScreens, type SplashShowing } from './splashes';

/**
 * The advertisement with which the home opens. Whether it comes is settled once, when the home is first there: nobody who
 * is on the home already, or came by a link to another page, is held up by it.
 */
export const useMainSplash = (screens: SplashScreens, isLoaded: boolean) => {
  const isInFront = useIsInFront();
  const [isSettled, setSettled] = useState(wasAnySplashShown);
  const [showing, setShowing] = useState<SplashShowing>();
  const [isOpen, setOpen] = useState(false);
  const splash = isSettled ? undefined : findSplash(screens, 'main_screen');

  useEffect(() => {
    if (!isLoaded || isSettled) return;
    const settle = async () => {
      if (splash && isInFront) setShowing(await prepareMainSplash(splash).catch(reportError));
      setSettled(true);
    };
    settle();
  }, [isLoaded]);

  return {
    showing,
    /** The home behind it isn't drawn before it covers that. */
    isPending: Boolean(splash || (showing && !isOpen)),
    open: () => setOpen(true),
    close: () => setShowing(undefined),
  };
};
