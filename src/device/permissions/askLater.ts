import { navigationRef } from '@/base/routes/navigation';
import { isWindowOpen } from '@/elements/windows/openWindows';
import { reportError } from '@/platform/errorReports/reportError';

const ASK_AFTER_MS = 5000;

const isSigningIn = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'sign_in_modal';

/**
 * Calls `ask` after a while, if `canAsk` still agrees. It waits on while the user is signing in or has a window open, such as
 * another question. Returns the function that cancels it.
 */
export const askLater = (canAsk: () => Promise<boolean>, ask: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  let isOff = false;
  const offer = async () => {
    if (!(await canAsk().catch(reportError)) || isOff) return;
    if (isSigningIn() || isWindowOpen()) wait();
    else ask();
  };
  const wait = () => {
    timer = setTimeout(offer, ASK_AFTER_MS);
  };
  wait();
  return () => {
    isOff = true;
    clearTimeout(timer);
  };
};
