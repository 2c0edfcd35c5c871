import { getAuthSession, useAuthSession } from '@/api/session/authSession';
import { getDeviceSession, useDeviceSession } from '@/api/session/deviceSession';

/**
 * The id under which the health tools keep records: the member's, or the phone's for a guest. `undefined` until both have been
 * read. The phone's id is often known first, and with it a tool would load or save another user's records.
 */
export const useHealthUser = (): string | undefined => {
  const { data: member, isFetched } = useAuthSession();
  const { data: phone } = useDeviceSession();
  return isFetched && phone?.id ? member?.id || phone.id : undefined;
};

/** The same id at this moment, for code outside of components. */
export const getHealthUser = () => getAuthSession().id || getDeviceSession().id;

/**
 * Whether this is still the current user, or a member who may come back to a page that waits for them. Check it after each
 * `await`, before a response is stored anywhere but in the page that asked for it.
 */
export const isHealthUser = (userId: string) => [getHealthUser(), getAuthSession().expired].includes(userId);
