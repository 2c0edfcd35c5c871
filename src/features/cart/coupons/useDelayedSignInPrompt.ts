import { useEffect, useRef } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { open } from '@/base/routes/moves';

const PAUSE = 350;

/** Coupons belong to members. A guest sees the page for a moment, then is asked once to sign in. */
export const useDelayedSignInPrompt = () => {
  const { data, isFetched } = useAuthSession();
  const isGuest = isFetched && !data?.isAuthorized;
  const isAsked = useRef(false);
  const onPressSignIn = () => open('sign_in_modal', { tab: 'sign_in' });

  useEffect(() => {
    if (!isGuest) {
      isAsked.current = false;
      return;
    }
    if (isAsked.current) return;
    isAsked.current = true;
    const timer = setTimeout(() => open('sign_in_modal', { tab: 'sign_in' }), PAUSE);
    return () => clearTimeout(timer);
  }, [isGuest]);

  return { isGuest, onPressSignIn };
};
