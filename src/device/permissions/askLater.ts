import { navigationRef } from '@/app/routes/moves';

const DELAY = 5000;

const isSigningIn = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'sign_in_modal';

/** Comes with its question a moment later, and does not disturb people who are signing in. Returns what calls it off. */
export const askLater = (ask: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(() => (isSigningIn() ? wait() : ask()), DELAY);
  };
  wait();
  return () => clearTimeout(timer);
};
