import { startPhone } from '../testing/startPhone';

const paid = { slug: 'a', payment_mode: 'regular', status: 'complete', short_url: '', cart_slug: 'mine' };
const order = { id: '1', type: 'order', attributes: paid };

test.each([
  ['nothing, as nothing was ever bought', null, 'none'],
  ['an empty list', { data: [], meta: {} }, 'none'],
  ['no list', { meta: {} }, 'unknown'],
  ['the purchase', { data: [order] }, 'a'],
])('asked what was bought, the marketplace answers with %s', async (_, orders, found) => {
  startPhone({ marketplace: ({ path }) => (path === '/orders' ? orders : { data: order }) });
  const { findPurchase }: typeof import('./findPurchase') = require('./findPurchase');
  const purchase = findPurchase({ cart: 'mine' }).then(
    (answer) => answer?.data.attributes.slug ?? 'none',
    () => 'unknown',
  );
  expect(await purchase).toBe(found);
});
