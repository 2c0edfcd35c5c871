import { isSameSelection } from './isSameSelection';

test('compares the chosen add-ons, not their order or groups', () => {
  expect(isSameSelection({ 1: [5, 3], 2: [] }, { 1: [3, 5] })).toBe(true);
  expect(isSameSelection({ 1: 5 }, { 1: [5] })).toBe(true);
  expect(isSameSelection({ 1: [5] }, { 1: [5, 10] })).toBe(false);
});
