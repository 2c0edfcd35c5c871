import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { hoursOfWeek, hoursToday } from './openingHours';

const i18n = createLookup('en');
const at = (hour: number) => new Date(2026, 5, 7, hour, 30);
const salon = { openingHours: '10:00 - 20:00', isOpen: false, fullOpeningHours: undefined };

test.each([
  ['while it is open', { ...salon, isOpen: true }, 15, 'Open now until 20:00'],
  ['while it never closes', { ...salon, openingHours: '24 hours', isOpen: true }, 3, '24 hours'],
  ['before it opens', salon, 8, 'Opening today at 10:00'],
  ['in the hour in which it opens', { ...salon, openingHours: '10:45 - 20:00' }, 10, 'Opening today at 10:45'],
  ['after it has closed', salon, 21, 'Closed • Opens tomorrow 10:00'],
  ['without hours', { ...salon, openingHours: undefined }, 8, '–'],
])('%s', (_, deal, hour, text) => {
  expect(hoursToday(deal, at(hour), at(hour), i18n)).toBe(text);
});

test('a salon that was found before it opened isn’t called closed once it is open', () => {
  expect(hoursToday(salon, at(10), at(8), i18n)).toBe('Opening today at 10:00');
});

test('the week begins on Monday, and Sunday is its last day', () => {
  const fullOpeningHours = { monday: { closed: true }, tuesday: { open: '09:00', close: '17:00' } };
  const week = hoursOfWeek({ ...salon, fullOpeningHours }, at(12), i18n);
  expect(week.map(({ hours }) => hours)).toEqual(['Closed', '09:00 - 17:00', ...Array(5).fill('10:00 - 20:00')]);
  expect(week.findIndex(({ isToday }) => isToday)).toBe(6);
});
