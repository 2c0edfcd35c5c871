/*
 * Checks that reported URLs lose query, fragment and sign-in number, while other ids, like the 7
 * of a user, stay.
 */
import { redactUrl } from './redactUrl';

test.each([
  ['https://api.test/api/v3/logins/0812345678/check_otp?code=1234', 'https://api.test/api/v3/logins/number/check_otp'],
  ['https://api.test/api/v3/logins/0812345678', 'https://api.test/api/v3/logins/number'],
  ['https://api.test/api/v3/users/7?code=1234#x', 'https://api.test/api/v3/users/7'],
])('%s is reported as %s', (address, plain) => {
  expect(redactUrl(address)).toBe(plain);
});
