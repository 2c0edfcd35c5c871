import { creditColor, formatNextMonth, remainingFraction } from './credits';

test.each([
  ['2025-03', 'Apr 2025'],
  ['2025-11', 'Dec 2025'],
  ['2025-12', 'Jan 2026'],
  ['', undefined],
  ['March', undefined],
])('credits of %j are renewed in %j', (month, next) => {
  expect(formatNextMonth(month)).toBe(next);
});

test.each([
  [26, 50, 'faceSkinScannerSuccess'],
  [25, 50, 'fillWarning'],
  [11, 50, 'fillWarning'],
  [10, 50, 'gradientDangerStart'],
  [0, 50, 'gradientDangerStart'],
  [5, 0, 'gradientDangerStart'],
])('the colour for %d of %d credits is %s', (credits, max, color) => {
  expect(creditColor(remainingFraction(credits, max))).toBe(color);
});
