import { remainingTime } from './remainingTime';

const NOW = Date.parse('2026-01-10T10:00:00Z');

test.each([
  ['2026-01-14T10:00:01Z', 4, '96:00:01', false],
  ['2026-01-14T09:59:59Z', 3, '95:59:59', false],
  ['2026-01-10T19:05:07Z', 0, '09:05:07', false],
  ['2026-01-10T10:00:00Z', 0, '00:00:00', true],
])('%s is %d full days or %s away', (end, days, clock, isOver) => {
  const left = remainingTime(Date.parse(end) - NOW);
  expect([left.days, left.clock(), left.isOver]).toEqual([days, clock, isOver]);
});
