import { getAuthSession, useAuthSession } from '@/api/session/authSession';
import { getDeviceSession, useDeviceSession } from '@/api/session/deviceSession';

/**
 * Whose records the health tools keep: the member's, or those of whoever holds the phone. Nobody's until both ids have
 * been read. The phone's often comes first, and what a tool then loaded or wrote would be another person's.
 */
export const useHealthUser = (): string | undefined => {
  const { data: member, isFetched } = useAuthSession();
  const { data: phone } = useDeviceSession();
  return isFetched && phone?.id ? member?.id || phone.id : undefined;
};

/** The same, at this very moment. */
export const getHealthUser = () => getAuthSession().id || getDeviceSession().id;

/**
 * Whether they are still the one who uses the tools, or may come back to the page that waits for them. Ask after every
 * wait, before an answer is put anywhere but into the page that asked.
 */
export const isHealthUser = (userId: string) => [getHealthUser(), getAuthSession().expired].includes(userId);
