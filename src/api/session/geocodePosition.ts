import { GEOCODING_URL, GOOGLE_MAPS_API_KEY } from '@/base/config';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';

type GeocodedAddress = { formattedAddress?: string; locality?: string; province?: string; district?: string };

type GeocodingAnswer = {
  status: string;
  error_message?: string;
  results?: { formatted_address?: string; address_components: { types: string[]; long_name: string }[] }[];
};

const TIMEOUT_MS = 8000;

const ask = async (address: string): Promise<GeocodingAnswer> => (await fetch(address)).json();

/** The address closest to a position. Rejects if there is none. */
export const geocodePosition = async (lat: number, lng: number): Promise<GeocodedAddress> => {
  if (!GOOGLE_MAPS_API_KEY || !lat || !lng) throw new Error('invalid apiKey / position');
  const address = `${GEOCODING_URL}/maps/api/geocode/json?key=${GOOGLE_MAPS_API_KEY}&latlng=${lat},${lng}`;
  const { status, error_message, results: [closest] = [] } = await withTimeout(TIMEOUT_MS, ask(address));
  if (status === 'ZERO_RESULTS') throw new ExpectedError(`geocoding error ${status}`);
  if (status !== 'OK') throw new Error(`geocoding error ${status}, ${error_message}`);

  // Nested districts are listed from small to large: take the largest.
  const named = (...wanted: string[]) =>
    closest?.address_components.filter(({ types }) => wanted.some((type) => types.includes(type))).at(-1)?.long_name;
  return {
    formattedAddress: closest?.formatted_address,
    locality: named('locality'),
    province: named('administrative_area_level_1'),
    district: named('sublocality', 'sublocality_level_1'),
  };
};
