import { type ReactNode, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { SignInOffer } from './SignInOffer';

/** Whoever holds the phone has given up the sign-in. */
let isGuest = false;

onUserChange(() => {
  isGuest = false;
});

/**
 * Around what guests can use, too. A member whose session has ended would find it empty, and what they did there would stay
 * with the phone: they are asked to sign in first, once a start. Whoever gives that up goes on as a guest.
 */
export const ExpiredSessionGate = ({ children }: { children: ReactNode }) => {
  const isExpired = Boolean(useAuthSession().data?.expired);
  // A page that was open when the session ended waits for its member by itself.
  const [isAsked, setAsked] = useState(isExpired && !isGuest);
  if (isAsked && !isExpired) setAsked(false);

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
