import { ExpectedError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getPosition } from '@/platform/position/position';

/** The phone's position. Doesn't ask for the permission: the user has only pressed "save", or refreshes the page. */
export const readPosition = async (timeoutMs: number) => {
  if ((await checkPermission('location')) !== 'granted') throw new ExpectedError('No permission for the location');
  return getPosition({ timeoutMs, maximumAgeMs: 10_000 });
};
