import { parseDateTime } from './parseDateTime';

test.each([
  ['2025-03-14T08:00:00.500+07:00', '2025-03-14T01:00:00.500Z'],
  ['2025-03-14T08:00:00Z', '2025-03-14T08:00:00.000Z'],
  ['2025-03-14 08:00:00 +0700', '2025-03-14T01:00:00.000Z'],
  ['2025-03-14 08:00:00 UTC', '2025-03-14T08:00:00.000Z'],
  ['2025-03-14 8:00', '2025-03-14T02:00:00.000Z'],
  ['soon', undefined],
  ['', undefined],
  [undefined, undefined],
])('parses %j as %s', (written, moment) => {
  expect(parseDateTime(written, '+06:00')?.toISOString()).toBe(moment);
});
