/*
 * Checks which links yield an address to open, and in what form.
 */
import { inAppAddress } from './inAppAddress';

// `undefined` means that a link gives no address, as for other schemes or broken encoding. An
// `in_app` value already in the link is kept, even if it is false.
test.each([
  ['https://tavoro.test/blog/1', 'https://tavoro.test/blog/1?in_app=true'],
  ['https://tavoro.test/blog/1?a=50%25&b=x%26y', 'https://tavoro.test/blog/1?a=50%25&b=x%26y&in_app=true'],
  ['https%3A%2F%2Ftavoro.test%2F%3Fa%3D1', 'https://tavoro.test/?a=1&in_app=true'],
  ['https://tavoro.test/?in_app=false', 'https://tavoro.test/?in_app=false'],
  ['javascript:alert(1)', undefined],
  ['javascript%3Aalert(1)', undefined],
  ['file:///etc/hosts', undefined],
  ['korvelle://cart/details/1', undefined],
  ['%E0%A4%A', undefined],
])('%s opens %s', (link, address) => {
  expect(inAppAddress(link)).toBe(address);
});
