import { creditColor, formatNextMonth, remainingFraction } from './credits';

test.each([
  ['2025-03', 'en', 'Apr 2025'],
  ['2025-12', 'en', 'Jan 2026'],
  ['2025-12', 'th', 'ม.ค. 2026'],
  ['', 'en', undefined],
  ['March', 'en', undefined],
])('credits of %j are renewed, in the language "%s", in %j', (month, lang, next) => {
  expect(formatNextMonth(month, lang)).toBe(next);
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
