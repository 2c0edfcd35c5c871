/*
 * Pins the curve: twice the usual time gives 95 × 0.865, so 82.
 */
import { progressAfter } from './progress';

test('estimates 60% after the given time, and never reaches 100%', () => {
  expect([0, 35_000, 70_000, 3_600_000].map((elapsed) => progressAfter(elapsed, 35_000))).toEqual([0, 60, 82, 95]);
});
