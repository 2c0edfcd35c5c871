import { formatPhoneNational } from './formatPhoneNational';

test.each([
  ['0812345678', 'th', '081-234-5678'],
  ['+66812345678', 'th', '081-234-5678'],
  [812345678, 'th', '081-234-5678'],
  ['081234567890', 'id', '0812-3456-7890'],
  ['no number', 'th', 'no number'],
  ['0812345678', 'xx', '0812345678'],
  ['0812345678', undefined, ''],
  [undefined, 'th', ''],
])('formats %s of the country "%s" as "%s"', (phone, country, text) => {
  expect(formatPhoneNational(phone, country)).toBe(text);
});
