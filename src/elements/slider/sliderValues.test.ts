import { moveHandle, nearestHandle, snap, stepOf } from './sliderValues';

test.each([
  [0, 100, 1],
  [150, 139_000, 1000],
  [0, 3750, 50],
  [0, 2, 0.02],
  [500, 500, 0.01],
])('a range from %d to %d has steps of %d', (min, max, step) => {
  expect(stepOf({ min, max, step: 'variable' })).toBe(step);
});

test.each([
  [160, 150],
  [1180, 1000],
  [-5, 150],
  [138_900, 139_010],
  [138_400, 138_000],
  [Infinity, 139_010],
])('snaps %d to %d', (value, place) => {
  expect(snap(value, { min: 150, max: 139_010, step: 'variable' })).toBe(place);
});

test('handles stop at each other, and can be dragged apart again', () => {
  expect(moveHandle([200, 500], 0, 900)).toEqual([500, 500]);
  expect(moveHandle([200, 500], 1, 100)).toEqual([200, 200]);
  expect(moveHandle([200], 0, 900)).toEqual([900]);
  expect([490, 510].map((value) => nearestHandle(value, [500, 500]))).toEqual([0, 1]);
});
