import { geocodePosition } from '@/api/session/geocodePosition';
import { reportError } from '@/platform/errorReports/reportError';

const NAMELESS = 'Current Location';

/** Returns the name of the place at a position. */
export const reverseGeocode = async (lat: number, lng: number) => {
  try {
    const { locality, province, district, formattedAddress } = await geocodePosition(lat, lng);
    return locality || province || district || formattedAddress || NAMELESS;
  } catch (error) {
    reportError(error);
    return NAMELESS;
  }
};
