import { toMobile } from './phoneNumbers';

test.each([
  ['081 234 5678', 'th', '0812345678'],
  ['+66 81-234-5678', 'th', '0812345678'],
  ['81 234 5678', 'th', '0812345678'],
  ['+380 50 123 4567', 'th', undefined],
  ['+380 50 123 4567', 'ua', '0501234567'],
  ['12', 'th', undefined],
  ['0812345678', '', undefined],
])('converts "%s" in the country "%s" to %s', (typed, country, mobile) => {
  expect(toMobile(typed, country)).toBe(mobile);
});
