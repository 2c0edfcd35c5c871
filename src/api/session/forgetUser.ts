import { clearFacebookUser, logoutOneSignal, logoutTikTok, resetPostHog } from '@/base/analytics/resets';
import { createListeners } from '@/platform/listeners/createListeners';
import { queryClient } from '../queryClient';
import { type AuthSessionState, getAuthSession, resetAuthSessionState, setAuthSessionState } from './authSession';
import { clearCartSessionStorage, resetCartSessionState } from './cartSession';
import { forgetRecords } from './forgetRecords';
import { clearSessionSecret } from './sessionSecret';

const forgetting = createListeners<void>();

/** For what other rooms keep of a person outside the query cache. */
export const onForgotten = forgetting.add;

/**
 * Several requests may be refused at once. By the last refusal the person is long signed out and may have begun a
 * guest's cart, which must stay.
 */
const isSignedOut = () => queryClient.getQueryData<AuthSessionState>(['auth_session'])?.isAuthorized === false;

const signOut = () => {
  clearSessionSecret();
  resetAuthSessionState();
  clearCartSessionStorage();
  resetCartSessionState();
  logoutOneSignal();
  resetPostHog();
  clearFacebookUser();
  logoutTikTok();
};

/**
 * Nothing of the last person stays on this phone. Called at a sign-out, when the marketplace refuses the token, and with
 * the `successor`'s id when somebody has signed in, whose token and cart are stored by then. A guest who signs in is the
 * same person: the pages that they have open keep their place.
 */
export const forgetUser = (successor?: string) => {
  const isSamePerson = successor !== undefined && !getAuthSession().isAuthorized;
  if (successor) setAuthSessionState({ id: successor, isAuthorized: true });
  else if (!isSignedOut()) signOut();
  forgetRecords(isSamePerson);
  forgetting.tell();
};
