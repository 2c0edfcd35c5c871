import { pressedTag } from './tagChoice';

test.each([
  [undefined, '12', ['12']],
  ['12', '12', []],
  ['12', '15', ['15']],
  ['12,15', '15', []],
  ['12,15', '1', ['1']],
])('with %s chosen, a press on %s leaves %j', (chosen, id, left) => {
  expect(pressedTag(chosen, id)).toEqual(left);
});
