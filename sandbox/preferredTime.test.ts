/*
 * Checks until when a preferred time on the same day is accepted, and that past days and
 * unreadable text give `undefined`.
 */
import { parsePreferredTime } from './world/bangkok';

test.each([
  ['2026-03-09 8:00', '10:59', true],
  ['2026-03-09 8:00', '11:00', false],
  ['2026-03-09 13:00', '14:59', true],
  ['2026-03-09 15:00', '22:00', true],
  ['2026-03-08 15:00', '08:00', false],
  ['soon', '08:00', false],
])('preferred time "%s" is accepted at %s: %s', (preferredTime, time, expected) => {
  // The offset fixes Bangkok time, whatever the machine's time zone.
  const now = new Date(`2026-03-09T${time}:00+07:00`);
  expect(parsePreferredTime(preferredTime, now) !== undefined).toBe(expected);
});
