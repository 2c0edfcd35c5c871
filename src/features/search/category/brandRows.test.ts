import { brandRows } from './brandRows';

test.each([
  [0, []],
  [4, [4]],
  [5, [4, 1]],
  [7, [4, 3]],
  [8, [4, 4]],
  [9, [5, 4]],
  [15, [8, 7]],
])('%i brands stand in rows of %j', (count, rows) => {
  const brands = Array.from({ length: count }, (_, index) => index);
  const split = brandRows(brands);
  expect(split.map(({ length }) => length)).toEqual(rows);
  expect(split.flat()).toEqual(brands);
});
