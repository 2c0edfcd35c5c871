import { type Birth, birthDataOf } from './birthDataOf';

const birth: Birth = { gender: 'female', date: new Date(1990, 5, 6), city: '', country: '' };
const sent = { gender: 'female', dateOfBirth: '1990-06-06' };

test.each<[string, Partial<Birth>, object]>([
  ['nothing but the day', {}, sent],
  ['an evening', { time: new Date(2026, 0, 1, 19, 5) }, { ...sent, birthTime: '07:05 PM' }],
  ['just after midnight', { time: new Date(2026, 0, 1, 0, 5) }, { ...sent, birthTime: '12:05 AM' }],
  ['noon', { time: new Date(2026, 0, 1, 12) }, { ...sent, birthTime: '12:00 PM' }],
  ['a city without its country', { city: 'Bandung' }, sent],
  ['a whole place', { city: ' ', country: 'Laos' }, { ...sent, birthLocation: { city: ' ', country: 'Laos' } }],
])('%s', (_, change, expected) => {
  expect(birthDataOf({ ...birth, ...change })).toEqual(expected);
});
