import { parseContactPhone } from './parseContactPhone';

test.each([
  ['02-123-4567', '02 123 4567'],
  ['+66 2 123 4567', '02 123 4567'],
  ['(02) 123 4567 ext. 12', '02 123 4567'],
  ['081-234-5678, 02-123-4567', '081 234 5678'],
  ['1669', '1669'],
  [1669, '1669'],
  ['24clinic', undefined],
  ['@smile', undefined],
])('the phone number in %j is %s', (text, national) => {
  expect(parseContactPhone(text, 'th')?.national).toBe(national);
});
