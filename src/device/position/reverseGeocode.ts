import { geocodePosition } from '@/api/session/geocodePosition';
import { GOOGLE_MAPS_API_KEY } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';

const UNKNOWN = 'Current Location';

/** What the place at a position is called. */
export const reverseGeocode = async (lat: number, lng: number) => {
  try {
    const [place] = await geocodePosition(GOOGLE_MAPS_API_KEY, { lat, lng });
    return place?.locality || place?.adminArea || place?.subLocality || place?.formattedAddress || UNKNOWN;
  } catch (error) {
    reportError(error);
    return UNKNOWN;
  }
};
