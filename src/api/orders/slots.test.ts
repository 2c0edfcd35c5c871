import { parseMarketplaceTime, toClinicTime } from './parseMarketplaceTime';
import { slotOf, slotsOn } from './slots';

test.each([
  ['2025-03-14 8:00', '2025-03-14T01:00:00.000Z', 8],
  ['2025-03-14 15:30', '2025-03-14T08:30:00.000Z', 15],
  ['2025-03-14T08:00:00+07:00', '2025-03-14T01:00:00.000Z', 8],
  ['2025-03-14T08:00:00.000Z', '2025-03-14T08:00:00.000Z', 15],
  ['2025-03-14', '2025-03-13T17:00:00.000Z', 0],
])('parses "%s" as %s, which is %i o’clock at the clinic', (text, moment, hour) => {
  const date = parseMarketplaceTime(text) ?? new Date(0);
  expect(date.toISOString()).toBe(moment);
  expect([toClinicTime(date).getDate(), toClinicTime(date).getHours()]).toEqual([14, hour]);
});

test.each(['soon', '', undefined, 5 as unknown as string])('returns undefined for “%s”', (text) =>
  expect(parseMarketplaceTime(text)).toBeUndefined(),
);

test.each([
  [7, 'morning'],
  [10, 'morning'],
  [11, 'noon'],
  [13, 'afternoon'],
  [14, 'afternoon'],
  [15, 'evening'],
  [21, 'evening'],
])('%i:59 is in the slot "%s"', (hour, slot) => {
  expect(slotOf(new Date(2025, 2, 14, hour, 59))).toBe(slot);
});

test('offers the remaining slots of today, and all slots of another day', () => {
  const now = new Date(2025, 2, 14, 14);
  expect(slotsOn('2025-03-14', now)).toEqual(['afternoon', 'evening']);
  expect(slotsOn('2025-03-15', now)).toEqual(['morning', 'noon', 'afternoon', 'evening']);
});
