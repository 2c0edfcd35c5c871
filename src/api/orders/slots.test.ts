import { readDate } from './readDate';
import { slotOf, slotsOn } from './slots';

test.each([
  ['2025-03-14 8:00', new Date(2025, 2, 14, 8)],
  ['2025-03-14 15:30', new Date(2025, 2, 14, 15, 30)],
  ['2025-03-14', new Date(2025, 2, 14)],
  ['2025-03-14T08:00:00+07:00', new Date(Date.UTC(2025, 2, 14, 1))],
  ['soon', undefined],
  ['', undefined],
])('"%s" is read as the moment it means', (text, date) => {
  expect(readDate(text)).toEqual(date);
});

test.each([
  [7, 'morning'],
  [10, 'morning'],
  [11, 'noon'],
  [13, 'afternoon'],
  [14, 'afternoon'],
  [15, 'evening'],
  [21, 'evening'],
])('at %i it is %s', (hour, slot) => {
  expect(slotOf(new Date(2025, 2, 14, hour, 59))).toBe(slot);
});

test('today offers what is not over, another day everything', () => {
  const now = new Date(2025, 2, 14, 14);
  expect(slotsOn(new Date(2025, 2, 14), now)).toEqual(['afternoon', 'evening']);
  expect(slotsOn(new Date(2025, 2, 15), now)).toEqual(['morning', 'noon', 'afternoon', 'evening']);
});
