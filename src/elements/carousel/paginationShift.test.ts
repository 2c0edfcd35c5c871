import { paginationShift } from './paginationShift';

const shifts = (progress: number) => [0, 1, 2].map((index) => paginationShift(progress, index, 3, 10));

test.each([
  [0, [0, -10, -10]],
  [1, [10, 0, -10]],
  [1.5, [10, 5, -5]],
  // A looping carousel on its way from the last item to the first.
  [2.5, [-5, 10, 5]],
  [3, [0, 10, 10]],
])('at position %s, the fills of the dots are shifted by %s', (progress, expected) => {
  expect(shifts(progress)).toEqual(expected);
});
