import {
  clearFacebookUser,
  loginOneSignalUser,
  logoutOneSignal,
  logoutTikTok,
  resetPostHog,
} from '@/base/analytics/serviceUsers';
import { createListeners } from '@/platform/listeners/createListeners';
import { getAuthSession, lastSession, readAuthSession, setAuthSessionState } from './authSession';
import { clearCartSessionStorage, resetCartSessionState } from './cartSession';
import { clearUserQueries } from './clearUserQueries';
import { recordUserChange } from './rejectIfUserChanged';
import { clearSessionSecret } from './sessionSecret';

type UserChange = {
  /** Who signs in as a guest has been there all the time: what they have done since the last member left is their own. */
  isSamePerson: boolean;
  /** Nobody has taken the last member's place: what they had open, and what only this phone knows of them, waits. */
  isDataKept: boolean;
};

const forgetting = createListeners<UserChange>();

/** For what other rooms keep of a person outside the query cache. */
export const onUserChange = forgetting.add;

const leaveShop = () => {
  clearCartSessionStorage();
  resetCartSessionState();
};

const leaveServices = () => {
  logoutOneSignal();
  resetPostHog();
  clearFacebookUser();
  logoutTikTok();
};

const changeUser = ({ id = '', expired = '' }, before: { id: string; expired?: string } = getAuthSession()) => {
  const member = before.id || before.expired;
  const isDataKept = !member || member === (id || expired);
  const isSamePerson = id !== '' && (!before.id || before.id === id);
  if (before.id && !id) leaveShop();
  if (before.id && before.id !== id) leaveServices();
  setAuthSessionState({ id, isAuthorized: id !== '', expired: expired || undefined });
  lastSession.write({ id, expired });
  recordUserChange({ isSamePerson, isDataKept });
  clearUserQueries({ isSamePerson, isDataKept });
  forgetting.notify({ isSamePerson, isDataKept });
};

/** They have signed out: nothing of them stays on this phone. */
export const forgetUser = () => {
  clearSessionSecret();
  changeUser({});
};

/**
 * Somebody has signed in, whose token and cart are stored by then: nothing of another member stays. A guest who signs in is the
 * same person: the pages that they have open keep their place.
 */
export const beginSession = (id: string) => changeUser({ id });

/**
 * The marketplace refuses the token. It shows a guest from now on, but what the member had open, and what only this phone
 * knows of them, waits for them out of sight. Several requests may be refused at once: by the last refusal the person is
 * long signed out and may have begun a guest's cart, which must stay.
 */
export const expireSession = () => {
  const { id } = getAuthSession();
  if (!id) return;
  clearSessionSecret();
  changeUser({ expired: id });
};

/**
 * For the app's start: the keychain may have lost the member since, or got another one just when the app ended. One that
 * can't be read now may hold them still.
 */
export const restoreSession = async () => {
  const { id } = await readAuthSession();
  const last = lastSession.read();
  if (id !== last.id) changeUser(id ? { id } : { expired: last.id }, last);
  // It may have heard that they have left, or never that they came.
  if (id) loginOneSignalUser(id);
};
