/*
 * Checks the row lengths around the count where rows grow beyond four, and that the brands keep
 * their order.
 */
import { brandRows } from './brandRows';

test.each([
  [0, []],
  [3, [3]],
  [5, [4, 1]],
  [11, [4, 4, 3]],
  [12, [4, 4, 4]],
  [13, [5, 5, 3]],
  [20, [7, 7, 6]],
])('%i brands stand in rows of %j', (count, rows) => {
  const brands = Array.from({ length: count }, (_, index) => index);
  const made = brandRows(brands);
  expect(made.map(({ length }) => length)).toEqual(rows);
  expect(made.flat()).toEqual(brands);
});
