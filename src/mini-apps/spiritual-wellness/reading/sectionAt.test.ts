import { sectionAt, startsOf } from './sectionAt';

const KEYS = ['cards', 'overall', 'guidance'];
const lengths = new Map([
  ['cards', 400],
  ['overall', 300],
  ['guidance', 200],
]);
const all = startsOf(KEYS, lengths, new Set());

test.each([
  ['selects a section 100 points before its start', all, 300, 'cards', 'overall'],
  ['keeps the current section 101 points before the next one', all, 299, 'cards', 'cards'],
  ['selects the last section that has started', all, 700, 'cards', 'guidance'],
  ['selects the first section near the top, even if none was measured', new Map(), 49, 'guidance', 'cards'],
  ['keeps the current section until one was measured', new Map(), 500, 'overall', 'overall'],
  ['skips a section that isn’t shown', startsOf(KEYS, lengths, new Set(['overall'])), 390, 'cards', 'cards'],
])('%s', (_, starts, offset, current, expected) => {
  expect(sectionAt(KEYS, starts, offset, current)).toBe(expected);
});

test('moves a section when one above it grows, and omits it until all above are measured', () => {
  const grown = new Map(lengths).set('cards', 450);
  expect(startsOf(KEYS, grown, new Set()).get('guidance')).toBe(750);
  grown.delete('overall');
  expect([...startsOf(KEYS, grown, new Set()).keys()]).toEqual(['cards']);
});
