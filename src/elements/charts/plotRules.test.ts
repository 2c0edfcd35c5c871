import { curveThrough, runsOf, ticksFor } from './plotRules';

test.each([
  [
    [1830, 2200, null],
    [0, 1000, 2000, 3000],
  ],
  [
    [7.5, 3],
    [0, 2, 4, 6, 8],
  ],
  [[5], [0, 2, 4, 6]],
  [
    [0, 0],
    [0, 0.25, 0.5, 0.75, 1],
  ],
  [
    [null, undefined],
    [0, 0.25, 0.5, 0.75, 1],
  ],
  [[], [0, 0.25, 0.5, 0.75, 1]],
])('the values %j get ticks at %j', (values, ticks) => {
  expect(ticksFor(values)).toEqual(ticks);
});

test('splits the line where a value is missing', () => {
  const [a, b, c] = [1, 2, 3].map((x) => ({ x, y: 0 }));
  expect(runsOf([undefined, a, b, undefined, undefined, c])).toEqual([[a, b], [c]]);
});

test('a curve stays within the range of its values, and a single value has no curve', () => {
  const run = [90, 100, 100, 10, 100].map((y, x) => ({ x: x * 10, y }));
  const heights = [...curveThrough(run).matchAll(/,(-?[\d.]+)/g)].map(([, y]) => Number(y));
  expect(heights).toHaveLength(13);
  expect(Math.max(...heights)).toBeLessThanOrEqual(100);
  expect(Math.min(...heights)).toBeGreaterThanOrEqual(10);
  expect(curveThrough([{ x: 5, y: 5 }])).toBe('M5,5');
});
