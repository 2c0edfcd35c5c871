import { clearFacebookUser, logoutOneSignal, logoutTikTok, resetPostHog } from '@/base/analytics/resets';
import { createListeners } from '@/platform/listeners/createListeners';
import { queryClient } from '../queryClient';
import { type AuthSessionState, getAuthSession, setAuthSessionState } from './authSession';
import { clearCartSessionStorage, resetCartSessionState } from './cartSession';
import { forgetRecords } from './forgetRecords';
import { clearSessionSecret } from './sessionSecret';

type Forgotten = AuthSessionState & {
  /** Their session only ended, or they are back: what they had open waits for them. */
  isAwaited: boolean;
};

const forgetting = createListeners<Forgotten>();

/** For what other rooms keep of a person outside the query cache. They hear who was here before. */
export const onForgotten = forgetting.add;

/**
 * Several requests may be refused at once. By the last refusal the person is long signed out and may have begun a
 * guest's cart, which must stay.
 */
const isSignedOut = () => queryClient.getQueryData<AuthSessionState>(['auth_session'])?.isAuthorized === false;

const leaveServices = () => {
  clearSessionSecret();
  clearCartSessionStorage();
  resetCartSessionState();
  logoutOneSignal();
  resetPostHog();
  clearFacebookUser();
  logoutTikTok();
};

const change = (next: AuthSessionState) => {
  const before = getAuthSession();
  if (!next.id && !isSignedOut()) leaveServices();
  setAuthSessionState({ expired: undefined, ...next });
  const isSamePerson = next.id !== '' && !before.isAuthorized;
  const isBack = isSamePerson && (before.expired ?? next.id) === next.id;
  const isAwaited = isBack || next.expired !== undefined;
  forgetRecords({ isSamePerson, areToolsKept: isAwaited });
  forgetting.tell({ ...before, isAwaited });
};

/**
 * Nothing of the last person stays on this phone. Called at a sign-out, and with the `successor`'s id when somebody has
 * signed in, whose token and cart are stored by then. A guest who signs in is the same person: the pages that they have
 * open keep their place.
 */
export const forgetUser = (successor = '') => change({ id: successor, isAuthorized: successor !== '' });

/**
 * The marketplace refuses the token. It shows a guest from now on, but what the member had open, and what only this phone
 * knows of them, waits for them out of sight.
 */
export const expireSession = () => {
  if (!isSignedOut()) change({ id: '', isAuthorized: false, expired: getAuthSession().id || undefined });
};
