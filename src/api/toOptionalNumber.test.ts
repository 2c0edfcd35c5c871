import { toOptionalNumber } from './toOptionalNumber';

test.each([
  ['42', 42],
  [' 15 ', 15],
  [7, 7],
  ['0', 0],
  [0, undefined],
  ['', undefined],
  [undefined, undefined],
  [false, undefined],
  ['twelve', undefined],
])('converts %p to %p', (value, number) => {
  expect(toOptionalNumber(value)).toBe(number);
});
