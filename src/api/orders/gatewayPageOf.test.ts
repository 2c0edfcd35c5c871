import { gatewayPageOf } from './gatewayPageOf';

test.each([
  ['beam', 'https://pay.test/1', 'https://pay.test/1'],
  ['beam', '', undefined],
  ['beam', undefined, undefined],
  ['cash', 'https://pay.test/1', undefined],
])('an order that is paid through "%s" at "%s" has the page %s', (payment_system, payment_link, page) => {
  const order = { slug: '1', status: 'initiated', payment_mode: 'regular', payment_system, payment_link };
  expect(gatewayPageOf(order)).toBe(page);
});
