import { mockPhone } from '../testing/mockPhone';

const BANGKOK = { latitude: 13.7563, longitude: 100.5018 };

const place = (components: Record<string, string>) => ({
  formatted_address: '1 Silom Road',
  address_components: Object.entries(components).map(([type, long_name]) => ({
    types: ['political', type],
    long_name,
  })),
});

const start = (answer: unknown) => {
  const phone = mockPhone({ marketplace: () => answer });
  const { setGeolocationState }: typeof import('./geolocation') = require('./geolocation');
  return {
    phone,
    moveTo: async (location?: typeof BANGKOK) => {
      setGeolocationState({ location });
      await new Promise((done) => setTimeout(done, 10));
      return (await phone.takeCalls()).map(([, , tags]) => tags);
    },
  };
};

test('sends each new position and city to the push service only once', async () => {
  const { phone, moveTo } = start({ status: 'OK', results: [place({ locality: 'Bangkok', country: 'Thailand' })] });
  expect(await moveTo(BANGKOK)).toEqual([{ lat: '13.7563', long: '100.5018' }, { city: 'Bangkok' }]);
  expect(await moveTo(BANGKOK)).toEqual([]);
  expect(await moveTo({ ...BANGKOK, latitude: 13.8 })).toEqual([{ lat: '13.8', long: '100.5018' }]);
  expect(await moveTo(undefined)).toEqual([]);
  expect(phone.requests[0]?.path).toMatch(/\/maps\/api\/geocode\/json\?key=maps&latlng=13\.7563,100\.5018$/);
});

test.each([
  ['the locality', { sublocality: 'Silom', locality: 'Bangkok' }, 'Bangkok'],
  [
    'the district if there is no locality',
    { administrative_area_level_1: 'Krung Thep', sublocality_level_1: 'Silom' },
    'Silom',
  ],
  [
    'the province if there is neither',
    { administrative_area_level_1: 'Krung Thep', country: 'Thailand' },
    'Krung Thep',
  ],
  ['nothing if only the country is known', { country: 'Thailand' }, undefined],
])('takes the city from %s', async (_, components, city) => {
  const { moveTo } = start({ status: 'OK', results: [place(components)] });
  expect((await moveTo(BANGKOK))[1]).toEqual(city && { city });
});

test('sends the position without a city if geocoding finds no address', async () => {
  const { moveTo } = start({ status: 'ZERO_RESULTS', results: [] });
  expect(await moveTo(BANGKOK)).toEqual([{ lat: '13.7563', long: '100.5018' }]);
});
