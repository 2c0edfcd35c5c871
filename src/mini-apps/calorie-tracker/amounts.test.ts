import { fillMissingAmounts, formatAmount, sumAmounts } from './amounts';

test.each([
  [10.1 + 20.2, '30.3 g'],
  [30.75, '30.75 g'],
  [12 + 8, '20 g'],
  [0, '0 g'],
  [undefined, '–'],
  ['much' as unknown as number, '–'],
])('formats %p as "%s"', (value, text) => {
  expect(formatAmount(value, 'g')).toBe(text);
});

test('adds up the known amounts, and omits those that no meal has', () => {
  expect(sumAmounts([{ calories: 300, protein: 10.5 }, { calories: 50 }, {}])).toEqual({
    calories: 350,
    protein: 10.5,
  });
  expect(sumAmounts([])).toEqual(fillMissingAmounts());
});
