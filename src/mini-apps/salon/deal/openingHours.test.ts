import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { hoursOfWeek, hoursToday } from './openingHours';

const i18n = createLookup('en');
const at = (hour: number) => new Date(2026, 5, 7, hour, 30);
const salon = { openingHours: '10:00 - 20:00', isOpen: false, fullOpeningHours: undefined };

test.each([
  ['describes today’s hours while the salon is open', { ...salon, isOpen: true }, 15, 'Open now until 20:00'],
  [
    'describes today’s hours of a salon that never closes',
    { ...salon, openingHours: '24 hours', isOpen: true },
    3,
    '24 hours',
  ],
  ['describes today’s hours before the salon opens', salon, 8, 'Opening today at 10:00'],
  [
    'describes today’s hours just before the salon opens',
    { ...salon, openingHours: '10:45 - 20:00' },
    10,
    'Opening today at 10:45',
  ],
  ['describes today’s hours after the salon has closed', salon, 21, 'Closed • Opens tomorrow 10:00'],
  [
    'doesn’t promise an opening on a day when the salon is closed',
    { ...salon, fullOpeningHours: { monday: { closed: true } } },
    21,
    'Closed',
  ],
  [
    'tells when the salon opens tomorrow if the days differ',
    { ...salon, fullOpeningHours: { monday: { open: '12:00', close: '18:00' } } },
    21,
    'Closed • Opens tomorrow 12:00',
  ],
  ['shows a dash if the hours are unknown', { ...salon, openingHours: undefined }, 8, '–'],
])('%s', (_, deal, hour, text) => {
  expect(hoursToday(deal, at(hour), at(hour), i18n)).toBe(text);
});

test('doesn’t call a salon closed that has opened since the search', () => {
  expect(hoursToday(salon, at(10), at(8), i18n)).toBe('Opening today at 10:00');
});

test('lists the hours from Monday to Sunday', () => {
  const fullOpeningHours = { monday: { closed: true }, tuesday: { open: '09:00', close: '17:00' } };
  const week = hoursOfWeek({ ...salon, fullOpeningHours }, at(12), i18n);
  expect(week.map(({ hours }) => hours)).toEqual(['Closed', '09:00 - 17:00', ...Array(5).fill('10:00 - 20:00')]);
  expect(week.findIndex(({ isToday }) => isToday)).toBe(6);
});
