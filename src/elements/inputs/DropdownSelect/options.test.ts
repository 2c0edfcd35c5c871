import { groupsOf, searchGroups, toggleValue } from './options';

const shelves = [
  {
    title: 'Fruits',
    data: [
      { label: 'Mango (ripe)', value: 1 },
      { label: 'Durian', value: 2 },
      { label: 'Rambutan', value: 3 },
    ],
  },
  { title: 'Tea', data: [{ label: 'Mint', value: 4 }] },
];

test.each([
  ['', { Fruits: 3, Tea: 1 }],
  ['(', { Fruits: 1 }],
  ['M', { Fruits: 2, Tea: 1 }],
  ['.*', {}],
])('"%s" finds the options that hold it, letter by letter', (text, found) => {
  const groups = searchGroups(groupsOf(shelves), text);
  expect(Object.fromEntries(groups.map(({ title, items }) => [title, items.length]))).toEqual(found);
});

test.each([
  [[1, 2], 1, 2, [2]],
  [[1], 3, 2, [1, 3]],
  [[1, 2], 3, 2, [1, 2]],
])('%j, after a press on %s with room for %s, is %j', (values, pressed, room, after) => {
  expect(toggleValue(values, pressed, room)).toEqual(after);
});
