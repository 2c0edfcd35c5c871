import { sectionAt, startsOf } from './sectionAt';

const KEYS = ['cards', 'overall', 'guidance'];
const lengths = new Map([
  ['cards', 400],
  ['overall', 300],
  ['guidance', 200],
]);
const all = startsOf(KEYS, lengths, new Set());

test.each([
  ['a section is read from 100 above its beginning on', all, 300, 'cards', 'overall'],
  ['but not sooner', all, 299, 'cards', 'cards'],
  ['the lowest that has begun is the one', all, 700, 'cards', 'guidance'],
  ['near the top it is the first, though none was measured', new Map(), 49, 'guidance', 'cards'],
  ['further down nothing changes until one was measured', new Map(), 500, 'overall', 'overall'],
  ['what is not drawn is never read', startsOf(KEYS, lengths, new Set(['overall'])), 390, 'cards', 'cards'],
])('%s', (_, starts, offset, current, expected) => {
  expect(sectionAt(KEYS, starts, offset, current)).toBe(expected);
});

test('a section moves when one above it grows, and waits until all above it were measured', () => {
  const grown = new Map(lengths).set('cards', 450);
  expect(startsOf(KEYS, grown, new Set()).get('guidance')).toBe(750);
  grown.delete('overall');
  expect([...startsOf(KEYS, grown, new Set()).keys()]).toEqual(['cards']);
});
