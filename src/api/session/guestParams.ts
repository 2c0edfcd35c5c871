import { ExpectedError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from '../client/ApiRequestError';
import { getAuthSession } from './authSession';
import { getDeviceSession } from './deviceSession';

/** Identifies a guest in a request; members have their token. Call it for each request: the user may sign out in between. */
export const guestParams = () => (getAuthSession().isAuthorized ? {} : { device_id: getDeviceSession().id });

/**
 * Rejects if the member has signed out, or their session has expired, before the answer came. Otherwise their cart, for instance,
 * could become the guest's.
 */
export const rejectIfSignedOut = async <Answer>(ask: () => Promise<Answer>) => {
  const { id } = getAuthSession();
  const answer = await ask();
  if (id && getAuthSession().id !== id)
    throw new ExpectedError('The member has signed out, or their session has expired');
  return answer;
};

/**
 * For requests that guests may send, too: if a member's session turns out to have expired, the request is sent again as a guest.
 */
export const retryAsGuest = async <Answer>(ask: () => Promise<Answer>) => {
  try {
    return await ask();
  } catch (error) {
    const isGuestNow = error instanceof ApiRequestError && error.hasEndedSession && !getAuthSession().isAuthorized;
    if (!isGuestNow) throw error;
    return ask();
  }
};
