import { prependSearch } from './prependSearch';

const TEN = ['j', 'i', 'h', 'g', 'f', 'e', 'd', 'c', 'b', 'a'];

test.each([
  ['the newest comes first', ['b', 'a'], 'c', ['c', 'b', 'a']],
  ['one searched for again moves up', ['c', 'b', 'a'], 'a', ['a', 'c', 'b']],
  ['letter case and blanks make another search', ['botox'], 'Botox ', ['Botox ', 'botox']],
  ['the eleventh pushes out the oldest', TEN, 'k', ['k', ...TEN.slice(0, 9)]],
  ['blanks are no search', ['a'], '  ', ['a']],
])('%s', (_, items, text, expected) => {
  expect(prependSearch(items, text)).toEqual(expected);
});
