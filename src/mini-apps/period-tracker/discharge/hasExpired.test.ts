import { hasExpired } from './hasExpired';

const NOW = new Date(1_800_000_000_999);

test.each([
  ['https://photos.test/a.jpg?Expires=1799999999&Signature=x', true],
  ['https://photos.test/a.jpg?Expires=1800000000', false],
  ['https://photos.test/a.jpg?X-Expires=&Expires=1799999999', true],
  ['https://photos.test/a.jpg?Expires=soon', false],
  ['https://photos.test/a.jpg?expires=1', false],
  [`https://photos.test/a.jpg?Expires=${'9'.repeat(400)}`, false],
  ['', false],
])('the address "%s" has expired: %s', (address, expired) => {
  expect(hasExpired(address, NOW)).toBe(expired);
});
