import { toggleTag } from './toggleTag';

test.each([
  [undefined, '12', ['12']],
  ['12', '12', []],
  ['12', '15', ['15']],
  ['12,15', '15', []],
  ['12,15', '1', ['1']],
])('with %s chosen, a press on %s leaves %j', (chosen, id, left) => {
  expect(toggleTag(chosen, id)).toEqual(left);
});
