import { type ReactNode, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { onForgotten } from '@/api/session/forgetUser';
import { SignInOffer } from './SignInOffer';

/** Whoever holds the phone has given up the sign-in. */
let isGuest = false;

onForgotten(() => {
  isGuest = false;
});

/**
 * Around what guests can use, too. A member whose session has ended would find it empty, and what they did there would stay
 * with the phone: they are asked to sign in first, once a start. Whoever gives that up goes on as a guest.
 */
export const AwaitedFirst = ({ children }: { children: ReactNode }) => {
  const isAwaited = Boolean(useAuthSession().data?.expired);
  // A page that was open when the session ended waits for its member by itself.
  const [isAsked, setAsked] = useState(isAwaited && !isGuest);
  if (isAsked && !isAwaited) setAsked(false);

  if (!isAsked) return children;
  return (
    <SignInOffer
      onGiveUp={() => {
        isGuest = true;
        setAsked(false);
      }}
    />
  );
};
