import { nextSort } from './nextSort';

test.each([
  ['avg_rating', ['desc', 'asc', undefined]],
  ['price', ['asc', 'desc', undefined]],
])('pressing "%s" three times cycles through %j', (type, directions) => {
  let choice: Parameters<typeof nextSort>[1] = { sort: 'distance', direction: 'asc' };
  for (const direction of directions) {
    choice = nextSort(type, choice);
    expect(choice).toEqual({ sort: direction && type, direction });
  }
});
