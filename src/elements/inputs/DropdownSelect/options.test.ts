import { groupsOf, searchGroups, toggleValue } from './options';

const sections = [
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
])('finds labels that contain "%s", ignoring case', (text, found) => {
  const groups = searchGroups(groupsOf(sections), text);
  expect(Object.fromEntries(groups.map(({ title, items }) => [title, items.length]))).toEqual(found);
});

test.each([
  [[1, 2], 1, 2, [2]],
  [[1], 3, 2, [1, 3]],
  [[1, 2], 3, 2, [1, 2]],
])('with %j selected, pressing %s with a maximum of %s selects %j', (values, pressed, limit, after) => {
  expect(toggleValue(values, pressed, limit)).toEqual(after);
});
