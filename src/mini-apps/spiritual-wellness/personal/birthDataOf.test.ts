import { type Birth, birthDataOf } from './birthDataOf';

const birth: Birth = { gender: 'female', date: new Date(1990, 5, 6), city: '', country: '' };
const sent = { gender: 'female', dateOfBirth: '1990-06-06' };

test.each<[string, Partial<Birth>, object]>([
  ['converts a date without a time or place', {}, sent],
  ['converts a time in the evening', { time: new Date(2026, 0, 1, 19, 5) }, { ...sent, birthTime: '07:05 PM' }],
  ['converts a time just after midnight', { time: new Date(2026, 0, 1, 0, 5) }, { ...sent, birthTime: '12:05 AM' }],
  ['converts noon', { time: new Date(2026, 0, 1, 12) }, { ...sent, birthTime: '12:00 PM' }],
  ['omits a city without a country', { city: 'Bandung' }, sent],
  [
    'converts a city with its country',
    { city: ' ', country: 'Laos' },
    { ...sent, birthLocation: { city: ' ', country: 'Laos' } },
  ],
])('%s', (_, change, expected) => {
  expect(birthDataOf({ ...birth, ...change })).toEqual(expected);
});
