import { sumAmounts, writeAmount } from './amounts';

test.each([
  [10.1 + 20.2, '30.3 g'],
  [30.75, '30.75 g'],
  [12 + 8, '20 g'],
  [null, '0 g'],
  [undefined, '0 g'],
  ['much', '0 g'],
])('%p is written as %s', (value, text) => {
  expect(writeAmount(value, 'g')).toBe(text);
});

test('what a meal doesn’t say counts nothing', () => {
  expect(sumAmounts([{ calories: 300, protein: 10.5 }, { calories: 50, protein: null }, {}])).toEqual({
    calories: 350,
    carbs: 0,
    protein: 10.5,
    fats: 0,
    sugar: 0,
  });
});
