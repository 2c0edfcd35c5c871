import { route } from '../http/router';
import { nearestDistrict } from '../world/places';
import { type Position, parsePosition } from '../world/position';

/** Positions that are further from a known district than this, in kilometres, have no address. */
const REACH = 400;

const STREETS = ['Rama IV Road', 'Sukhumvit Road', 'Charoen Krung Road', 'Phahonyothin Road', 'Phetchaburi Road'];
const JALAN = ['Jalan Sudirman', 'Jalan Diponegoro', 'Jalan Merdeka', 'Jalan Ahmad Yani', 'Jalan Gajah Mada'];

const component = (name: string, ...types: string[]) => ({ long_name: name, short_name: name, types });

const describe = ({ latitude, longitude }: Position) => {
  const { place, distance } = nearestDistrict({ latitude, longitude });
  if (distance > REACH) return undefined;
  // The same spot always has the same address.
  const spot = Math.abs(Math.round(latitude * 10_000) + Math.round(longitude * 10_000));
  const isThai = place.country === 'TH';
  const street = (isThai ? STREETS : JALAN)[spot % 5] ?? '';
  const number = String((spot % 180) + 1);
  const [district, city] = [place.name.en, place.city.en];
  const country = isThai ? 'Thailand' : 'Indonesia';
  return {
    address_components: [
      component(number, 'street_number'),
      component(street, 'route'),
      component(district, 'sublocality_level_1', 'sublocality', 'political'),
      component(city, 'locality', 'political'),
      component(city, 'administrative_area_level_1', 'political'),
      { long_name: country, short_name: place.country, types: ['country', 'political'] },
      component(place.postalCode, 'postal_code'),
    ],
    formatted_address: `${number} ${street}, ${district}, ${city} ${place.postalCode}, ${country}`,
    geometry: {
      location: { lat: latitude, lng: longitude },
      location_type: 'ROOFTOP',
      viewport: {
        northeast: { lat: latitude + 0.0013, lng: longitude + 0.0013 },
        southwest: { lat: latitude - 0.0013, lng: longitude - 0.0013 },
      },
    },
    place_id: `place-${latitude}-${longitude}`,
    types: ['street_address'],
  };
};

const refusal = (status: string, message: string) => Response.json({ results: [], status, error_message: message });

export const geocodingRoutes = [
  route('GET', '/maps/api/geocode/json', ({ url: { searchParams } }) => {
    if (!searchParams.get('key'))
      return refusal('REQUEST_DENIED', 'You must use an API key to authenticate each request.');
    const position = parsePosition(searchParams.get('latlng'));
    if (!position) return refusal('INVALID_REQUEST', "Invalid request. Invalid 'latlng' parameter.");
    const address = describe(position);
    return Response.json(address ? { results: [address], status: 'OK' } : { results: [], status: 'ZERO_RESULTS' });
  }),
];
