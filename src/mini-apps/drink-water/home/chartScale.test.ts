import { axisTicks, formatTick } from './chartScale';

test.each([
  [[0, 1999, 2000], 2000, ['0', '1.1k', '2.3k']],
  [[2600, 900], 2000, ['0', '1.5k', '3.0k']],
  [[100], 800, ['0', '460', '920']],
])('scales the axis for days of %j ml and a goal of %d', (totals, target, ticks) => {
  expect(axisTicks(totals, target).map(formatTick)).toEqual(ticks);
});
