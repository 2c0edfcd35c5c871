import { prependSearch } from './prependSearch';

const TEN = ['j', 'i', 'h', 'g', 'f', 'e', 'd', 'c', 'b', 'a'];

test.each([
  ['puts a new search first', ['b', 'a'], 'c', ['c', 'b', 'a']],
  ['moves a repeated search to the front', ['c', 'b', 'a'], 'a', ['a', 'c', 'b']],
  ['treats another case or a trailing space as another search', ['botox'], 'Botox ', ['Botox ', 'botox']],
  ['removes the oldest of eleven searches', TEN, 'k', ['k', ...TEN.slice(0, 9)]],
  ['ignores a blank text', ['a'], '  ', ['a']],
])('%s', (_, items, text, expected) => {
  expect(prependSearch(items, text)).toEqual(expected);
});
