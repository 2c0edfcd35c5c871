import { isSameSelection } from './isSameSelection';

test('order, form and empty groups make no other choice; another add-on does', () => {
  expect(isSameSelection({ 1: [5, 3], 2: [] }, { 1: [3, 5] })).toBe(true);
  expect(isSameSelection({ 1: 5 }, { 1: [5] })).toBe(true);
  expect(isSameSelection({ 1: [5] }, { 1: [5, 10] })).toBe(false);
});
