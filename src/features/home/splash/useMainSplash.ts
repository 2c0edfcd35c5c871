import { useEffect, useState } from 'react';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import { wasAnySplashShown } from './frequency';
import { findSplash, prepareMainSplash, type SplashScreens, type SplashShowing } from './splashes';

/**
 * The advertisement before the home. Whether to show it is decided once, when the home has first loaded: it must neither cover a
 * home that is already in use, nor a page that a link has opened.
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
    /** The home isn't drawn before the splash covers it. */
    isPending: Boolean(splash || (showing && !isOpen)),
    open: () => setOpen(true),
    close: () => setShowing(undefined),
  };
};
