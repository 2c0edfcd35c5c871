import { parseBillAmount } from './parseBillAmount';

test.each([
  ['1500', 1500],
  ['1,500', 1500],
  ['12,000.50', 12000.5],
  ['1,5', 1.5],
  ['7,', 7],
  ['1,5000', 0],
  ['1,500,50', 0],
  ['100.999', 0],
  ['1.2.3', 0],
  ['', 0],
  ['.', 0],
])('“%s” is read as %s', (text, amount) => {
  expect(parseBillAmount(text)).toBe(amount);
});

test.each([
  ['150.000', 150000],
  ['1.500.000,5', 1500000.5],
  ['1,500', 0],
])('in Indonesia “%s” is read as %s', (text, amount) => {
  expect(parseBillAmount(text, '.')).toBe(amount);
});
