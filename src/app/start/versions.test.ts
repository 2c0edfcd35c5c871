import { isUpdateRequired } from './versions';

test.each([
  ['3.4.1', '3.4.1', false],
  ['3.4.1', '3.5.0', true],
  ['3.10.0', '3.9.9', false],
  ['2.99.99', '3.0.0', true],
  ['3.4.1-rc.1', '3.4.1', true],
])('installed %s with minimum %s: update required %s', (installed, minimum, required) => {
  expect(isUpdateRequired(installed, minimum)).toBe(required);
});

test('throws if a version is invalid', () => {
  expect(() => isUpdateRequired('3.4.1', 'soon')).toThrow();
});
