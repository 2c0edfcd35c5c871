import { type ReactNode, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { SignInOffer } from './SignInOffer';

/** The user has declined to sign in again. */
let hasDeclinedSignIn = false;

onUserChange(() => {
  hasDeclinedSignIn = false;
});

/** Call this when the user has declined to sign in again: then the other pages don't ask, either. */
export const continueAsGuest = () => {
  hasDeclinedSignIn = true;
};

/**
 * Wraps pages that guests can use, too. After their session has expired, members would find such a page empty, and whatever they
 * add would be a guest's. So they are asked to sign in first, once per start of the app. If they decline, they go on as guests.
 */
export const ExpiredSessionGate = ({ children }: { children: ReactNode }) => {
  const isExpired = Boolean(useAuthSession().data?.expired);
  // Not for pages that were open when the session expired: `MemberPage` keeps those.
  const [isAsked, setAsked] = useState(isExpired && !hasDeclinedSignIn);
  if (isAsked && !isExpired) setAsked(false);

  if (!isAsked) return children;
  return (
    <SignInOffer
      onGiveUp={() => {
        continueAsGuest();
        setAsked(false);
      }}
    />
  );
};
