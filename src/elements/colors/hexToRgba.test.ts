import { hexToRgba } from './hexToRgba';

test.each([
  ['#DDD', undefined, 'rgba(221, 221, 221, 1)'],
  ['338BFF', 0.16, 'rgba(51, 139, 255, 0.16)'],
  ['#338bff', 0, 'rgba(51, 139, 255, 0)'],
])('converts %s with alpha %s to %s', (color, alpha, text) => {
  expect(hexToRgba(color, alpha)).toBe(text);
});

test.each([
  ['#3B82F620', 1, 'Invalid hex color format.'],
  ['#33G', 1, 'Invalid hex color format.'],
  ['transparent', 1, 'Invalid hex color format.'],
  ['#00', 1.5, 'Invalid hex color format.'],
  ['#000', 1.5, 'Alpha value must be between 0 and 1.'],
  ['#000', -0.1, 'Alpha value must be between 0 and 1.'],
])('rejects %s with alpha %s', (color, alpha, message) => {
  expect(() => hexToRgba(color, alpha)).toThrow(message);
});
