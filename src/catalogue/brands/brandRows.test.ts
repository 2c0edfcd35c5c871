import { brandRows } from './brandRows';

test.each([
  [0, 3, []],
  [3, 3, [3]],
  [5, 3, [4, 1]],
  [11, 3, [4, 4, 3]],
  [12, 3, [4, 4, 4]],
  [13, 3, [5, 5, 3]],
  [20, 3, [7, 7, 6]],
  [7, 2, [4, 3]],
  [8, 2, [4, 4]],
  [9, 2, [5, 4]],
  [15, 2, [8, 7]],
])('splits %i brands, with at most %i rows, into rows of %j', (count, most, rows) => {
  const brands = Array.from({ length: count }, (_, index) => index);
  const made = brandRows(brands, most);
  expect(made.map(({ length }) => length)).toEqual(rows);
  expect(made.flat()).toEqual(brands);
});
