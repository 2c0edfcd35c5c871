import type { EndpointAnswer } from '@/api/client/types';
import type { googlePlacesApiEndpoints } from '@/features/search/quiz/places/endpoints';
import { route } from '../http/router';
import type { LocalText } from '../world/LocalText';
import { allDistricts, type District, stations } from '../world/places';
import type { Position } from '../world/position';

type Answer<Alias extends keyof typeof googlePlacesApiEndpoints> = EndpointAnswer<
  Alias,
  typeof googlePlacesApiEndpoints
>;

type Place = Position & { id: string; country: District['country']; name: LocalText; area: LocalText };

const COUNTRIES = {
  TH: { en: 'Thailand', th: 'ประเทศไทย', id: 'Thailand' },
  ID: { en: 'Indonesia', th: 'อินโดนีเซีย', id: 'Indonesia' },
} satisfies Record<string, LocalText>;

const BANGKOK: LocalText = { en: 'Bangkok', th: 'กรุงเทพมหานคร', id: 'Bangkok' };

const places: Place[] = [
  ...stations.map((station) => ({ ...station, id: `station-${station.id}`, country: 'TH' as const, area: BANGKOK })),
  ...allDistricts.map(({ city, ...district }) => ({ ...district, id: `district-${district.id}`, area: city })),
];

const describe = ({ name, area, country }: Place, language: 'en' | 'th') =>
  [name, area, COUNTRIES[country]].map((part) => part[language]).join(', ');

const THAI = /[\u0e00-\u0e7f]/;

/**
 * Each typed word must be the start of a word in the description. Thai has no spaces between words: any part of a text matches.
 */
const matchesInput = (description: string, input: string) => {
  const words = description.toLowerCase().split(/[\s,]+/);
  const begins = (typed: string) =>
    words.some((word) => (THAI.test(typed) ? word.includes(typed) : word.startsWith(typed)));
  return input
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean)
    .every(begins);
};

const answer = <Alias extends keyof typeof googlePlacesApiEndpoints>(body: Answer<Alias>) => Response.json(body);
const refuse = (status: string, error_message: string) => Response.json({ status, error_message });
const NO_KEY = ['REQUEST_DENIED', 'You must use an API key to authenticate each request.'] as const;

export const placeSearchRoutes = [
  route('GET', '/maps/api/place/autocomplete/json', ({ url: { searchParams } }) => {
    if (!searchParams.get('key')) return refuse(...NO_KEY);
    const input = searchParams.get('input') ?? '';
    if (!input) return refuse('INVALID_REQUEST', "Missing the 'input' parameter.");
    const [, country] = /^country:(\w+)$/.exec(searchParams.get('components') ?? '') ?? [];
    const language = THAI.test(input) ? 'th' : 'en';
    const found = places.filter(
      (place) =>
        (!country || place.country === country.toUpperCase()) &&
        input.trim() &&
        matchesInput(describe(place, language), input),
    );
    return answer<'getPlacesAutocomplete'>({
      status: found.length > 0 ? 'OK' : 'ZERO_RESULTS',
      predictions: found.slice(0, 5).map((place) => ({ description: describe(place, language), place_id: place.id })),
    });
  }),

  route('GET', '/maps/api/place/details/json', ({ url: { searchParams } }) => {
    if (!searchParams.get('key')) return refuse(...NO_KEY);
    const place = places.find(({ id }) => id === searchParams.get('place_id'));
    if (!place) return refuse('NOT_FOUND', 'The place is not known any more.');
    const location = { lat: place.latitude, lng: place.longitude };
    return answer<'getPlaceDetails'>({ status: 'OK', result: { geometry: { location } } });
  }),
];
