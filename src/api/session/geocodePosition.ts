import { GEOCODING_URL } from '@/base/config';
import { ExpectedError } from '@/platform/errorReports/reportError';

type Position = { lat: number; lng: number };

/** One place name for a position. What the service doesn't know is null, or empty where a text is always expected. */
type GeocodedAddress = {
  position: Position;
  formattedAddress: string;
  feature: string | null;
  streetNumber: string | null;
  streetName: string | null;
  postalCode: string | null;
  locality: string | null;
  country: string;
  countryCode: string;
  adminArea: string | null;
  subAdminArea: string | null;
  subLocality: string | null;
};

type AddressComponent = { types: string[]; long_name: string; short_name: string };

type GeocodingResult = {
  formatted_address?: string;
  geometry?: { location?: Position };
  address_components: AddressComponent[];
};

type GeocodingAnswer = { status: string; error_message?: string; results?: GeocodingResult[] };

const NOTHING_KNOWN: GeocodedAddress = {
  position: { lat: 0, lng: 0 },
  formattedAddress: '',
  feature: null,
  streetNumber: null,
  streetName: null,
  postalCode: null,
  locality: null,
  country: '',
  countryCode: '',
  adminArea: null,
  subAdminArea: null,
  subLocality: null,
};

/** The first that fits one of a component's types names its field. */
const FIELDS: [type: string, field: Exclude<keyof GeocodedAddress, 'position'>][] = [
  ['route', 'streetName'],
  ['street_number', 'streetNumber'],
  ['country', 'country'],
  ['locality', 'locality'],
  ['postal_code', 'postalCode'],
  ['administrative_area_level_1', 'adminArea'],
  ['administrative_area_level_2', 'subAdminArea'],
  ['sublocality', 'subLocality'],
  ['sublocality_level_1', 'subLocality'],
  ['point_of_interest', 'feature'],
  ['colloquial_area', 'feature'],
];

const readComponent = ({ types, long_name, short_name }: AddressComponent): Partial<GeocodedAddress> => {
  const [, field] = FIELDS.find(([type]) => types.includes(type)) ?? [];
  if (!field) return {};
  return field === 'country' ? { country: long_name, countryCode: short_name } : { [field]: long_name };
};

const toAddress = ({ formatted_address, geometry, address_components }: GeocodingResult): GeocodedAddress => ({
  ...NOTHING_KNOWN,
  position: geometry?.location ?? NOTHING_KNOWN.position,
  formattedAddress: formatted_address ?? '',
  ...Object.assign({}, ...address_components.map(readComponent)),
});

const geocodeRequest = async (address: string) => {
  const response = await fetch(address);
  const { status, error_message, results }: GeocodingAnswer = await response.json();
  if (status === 'ZERO_RESULTS') throw new ExpectedError(`geocoding error ${status}`);
  if (!results || status !== 'OK') throw new Error(`geocoding error ${status}, ${error_message}`);
  return results.map(toAddress);
};

/** The addresses at a position, the closest first. */
export const geocodePosition = async (apiKey: string, position?: Partial<Position>) => {
  const { lat, lng } = position ?? {};
  if (!apiKey || !lat || !lng) throw new Error('invalid apiKey / position');
  return geocodeRequest(`${GEOCODING_URL}/maps/api/geocode/json?key=${apiKey}&latlng=${lat},${lng}`);
};
