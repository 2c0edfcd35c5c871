import { isAmount, readAmount } from './readAmount';

test.each([
  ['1500', 1500, true],
  ['1,500', 1500, true],
  ['12,000.50', 12000.5, true],
  ['1,5', 1.5, true],
  ['7,', 7, true],
  ['1.2.3', 1.2, false],
  ['1,50,000', 1.5, false],
  ['', 0, false],
  ['.', 0, false],
])('“%s” is read as %s', (text, amount, isWhole) => {
  expect([readAmount(text), isAmount(text)]).toEqual([amount, isWhole]);
});
