import { ExpectedError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from '../client/ApiRequestError';
import { getAuthSession } from './authSession';
import { getDeviceSession } from './deviceSession';

/** Who asks, at this very moment: a sign-out may come between two requests. A member is known by the token. */
export const guestParams = () => (getAuthSession().isAuthorized ? {} : { device_id: getDeviceSession().id });

/**
 * What a member asks for, if they are still here when it comes. Once their session has ended nothing of theirs, their cart for
 * instance, may become the guest's.
 */
export const rejectIfSignedOut = async <Answer>(ask: () => Promise<Answer>) => {
  const { id } = getAuthSession();
  const answer = await ask();
  if (id && getAuthSession().id !== id) throw new ExpectedError('The member has left');
  return answer;
};

/**
 * What guests may do too, a session that turns out to have ended doesn't stop: it is asked once more, by the guest that
 * the person is now.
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
