import { gatewayPageOf } from './gatewayPageOf';

test.each([
  ['beam', 'https://pay.test/1', 'https://pay.test/1'],
  ['beam', '', undefined],
  ['beam', undefined, undefined],
  ['cash', 'https://pay.test/1', undefined],
])('the page for the gateway "%s" with the link "%s" is %s', (payment_system, payment_link, page) => {
  const order = { slug: '1', status: 'initiated', payment_mode: 'regular', payment_system, payment_link };
  expect(gatewayPageOf(order)).toBe(page);
});
