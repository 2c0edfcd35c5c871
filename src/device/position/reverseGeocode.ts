import { geocodePosition } from '@/api/session/geocodePosition';
import { reportError } from '@/platform/errorReports/reportError';

/** Returns the name of the place at a position. It is empty if there is none. */
export const reverseGeocode = async (lat: number, lng: number) => {
  try {
    const { locality, province, district, formattedAddress } = await geocodePosition(lat, lng);
    return locality || province || district || formattedAddress || '';
  } catch (error) {
    reportError(error);
    return '';
  }
};
