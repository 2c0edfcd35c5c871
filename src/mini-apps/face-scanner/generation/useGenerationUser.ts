import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { IS_ENV_ID } from '@/base/config';

/**
 * Under whose name the scanner makes pictures. In Thailand guests share one: what they made is kept by nobody's phone,
 * and their history stays empty.
 */
export const useGenerationUser = () => {
  const { data: member } = useAuthSession();
  const { data: phone } = useDeviceSession();
  if (IS_ENV_ID && !member?.isAuthorized && phone?.id) return phone.id;
  return member?.id || 'anonymous';
};
