import { geocodePosition } from '@/api/session/geocodePosition';
import { getGeolocation } from '@/device/position/geolocation';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import type { QuizLocationAnswer } from '../answers';

/** The phone's position with its address. "forbidden" if the app lacks the permission. */
export const findCurrentPlace = async (): Promise<QuizLocationAnswer | 'forbidden'> => {
  const { latitude: lat, longitude: lng } = (await getGeolocation()) ?? {};
  if (!lat || !lng) {
    const status = await checkPermission('location');
    if (status === 'denied' || status === 'blocked') return 'forbidden';
    throw new ExpectedError('The phone does not know where it is');
  }
  const { formattedAddress } = await geocodePosition(lat, lng);
  return { address: formattedAddress ?? `${lat},${lng}`, lat, lng };
};
