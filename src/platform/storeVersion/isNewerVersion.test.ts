/*
 * Checks that versions compare number by number and not as text, where 3.10.0 would come before
 * 3.9.9.
 */
import { isNewerVersion } from './isNewerVersion';

test.each([
  ['3.10.0', '3.9.9', true],
  ['3.9.9', '3.10.0', false],
  ['3.4', '3.4.0', false],
  ['3.4.0.1', '3.4', true],
])('%s in the store, %s installed: newer %s', (version, installed, newer) => {
  expect(isNewerVersion(version, installed)).toBe(newer);
});
