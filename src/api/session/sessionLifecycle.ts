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
  /** A guest has signed in: what they have done since the last member left is theirs. */
  isSamePerson: boolean;
  /** The last member may come back, as after an expired session: their open pages and local data are kept. */
  isDataKept: boolean;
};

const userChanges = createListeners<UserChange>();

/** For listeners that need to know how the user has changed. To clear data, use `onMemberLeft`. */
export const onUserChange = userChanges.add;

/**
 * Calls `clear` when the last member won't come back: they have signed out, or another one has signed in. Code that keeps a
 * user's data outside the query cache has to clear it then.
 */
export const onMemberLeft = (clear: () => void) =>
  onUserChange(({ isDataKept }) => {
    if (!isDataKept) clear();
  });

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
  userChanges.notify({ isSamePerson, isDataKept });
};

/** Signs the user out: nothing of them stays on this phone. */
export const forgetUser = () => {
  clearSessionSecret();
  changeUser({});
};

/**
 * Starts a member's session. Their token and cart must be stored before. The data of any other member is removed. A guest who
 * signs in keeps their open pages.
 */
export const beginSession = (id: string) => changeUser({ id });

/**
 * Ends a session whose token the marketplace has refused. The user goes on as a guest, while the member's open pages and local
 * data are kept for their return. Several requests may be refused at once. Only the first refusal counts: a later one would
 * remove a cart that the guest has begun since.
 */
export const expireSession = () => {
  const { id } = getAuthSession();
  if (!id) return;
  clearSessionSecret();
  changeUser({ expired: id });
};

/**
 * For the app's start: compares the keychain with the last session, as it may have lost its entry, or got a new one just before
 * the app ended. A missing entry counts as an expired session: the keychain may only be unreadable for now.
 */
export const restoreSession = async () => {
  const { id } = await readAuthSession();
  const last = lastSession.read();
  if (id !== last.id) changeUser(id ? { id } : { expired: last.id }, last);
  // The push service may have missed the last sign-in.
  if (id) loginOneSignalUser(id);
};
