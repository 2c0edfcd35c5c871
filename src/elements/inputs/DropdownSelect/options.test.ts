import { allValues, searchOptions, toggleValue, toSections } from './options';

const keys = { optionLabel: 'label', optionValue: 'value' };
const fruits = [
  { label: 'Mango (ripe)', value: 1 },
  { label: 'Durian', value: 2, disabled: true },
  { label: 'Rambutan', value: 3 },
];
const shelves = [
  { title: 'Fruits', data: fruits },
  { title: 'Tea', data: [{ label: 'Mint', value: 4 }] },
];

test.each([
  [
    '',
    [
      ['Fruits', 3],
      ['Tea', 1],
    ],
  ],
  ['(', [['Fruits', 1]]],
  [
    'M',
    [
      ['Fruits', 2],
      ['Tea', 1],
    ],
  ],
  ['.*', []],
])('"%s" finds the options that hold it, letter by letter', (text, found) => {
  const sections = searchOptions(toSections(shelves), text, keys);
  expect(sections.map(({ title, data }) => [title, data.length])).toEqual(found);
});

test.each([
  [[1, 2], 1, 2, [2]],
  [[1], 3, 2, [1, 3]],
  [[1, 2], 3, 2, [1, 2]],
])('%j, after a press on %s with room for %s, is %j', (values, pressed, room, after) => {
  expect(toggleValue(values, pressed, room)).toEqual(after);
});

test('selecting all leaves out what is disabled', () => {
  expect(allValues(fruits, keys)).toEqual([1, 3]);
});
