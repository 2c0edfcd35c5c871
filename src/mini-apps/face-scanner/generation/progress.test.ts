import { progressAfter } from './progress';

test('the progress stands at 60 after the usual time and never ends by itself', () => {
  expect([0, 35_000, 70_000, 3_600_000].map((elapsed) => progressAfter(elapsed, 35_000))).toEqual([0, 60, 82, 95]);
});
