import { format } from 'date-fns/format';
import { mockPhone } from '../testing/mockPhone';
import { toClinicTime } from './parseMarketplaceTime';
import type { PaymentPurpose } from './payments';

const paid = { slug: 'a', payment_mode: 'regular', status: 'complete', short_url: '', cart_slug: 'mine' };
const order = { id: '1', type: 'order', attributes: paid };

const REST = { bill: 2, item: 7, branch: 101, amount: 9000 };
const STEP = { ...REST, step: 71, amount: 5000 };
const created_at = format(toClinicTime(new Date()), 'yyyy.MM.dd HH:mm');
const bill = { ...paid, created_at, location: { id: '101' }, amount: 8500, promo_code_discount_value: 500 };
const lastBill = { ...bill, created_at: '2026.01.15 10:00' };
const earlier = ['x', 'y', 'z'].map((slug) => ({ ...order, attributes: { ...lastBill, slug, cart_slug: slug } }));

test.each<[string, { data?: (typeof order)[]; meta?: object } | null, string, PaymentPurpose?]>([
  ['an empty response', null, 'none'],
  ['an empty list', { data: [], meta: {} }, 'none'],
  ['a response without a list', { meta: {} }, 'unknown'],
  ['a list with only the purchase', { data: [order] }, 'a'],
  ['a list with the purchase after older orders', { data: [...earlier, { ...order, attributes: bill }] }, 'a'],
  ['an order for the rest of a deposit', { data: [{ ...order, attributes: bill }] }, 'a', REST],
  ['an equal bill of another day', { data: [{ ...order, attributes: lastBill }] }, 'none', REST],
  ['an order for the whole rest of a treatment', { data: [{ ...order, attributes: bill }] }, 'a', STEP],
  ['an order for an earlier step at the same branch', { data: [{ ...order, attributes: lastBill }] }, 'none', STEP],
])('looks for the purchase in %s', async (_, orders, found, debt = { cart: 'mine' }) => {
  const pageOf = (path: string) => ({
    data: orders?.data?.find(({ attributes }) => path.endsWith(`/${attributes.slug}`)),
  });
  mockPhone({ marketplace: ({ path }) => (path === '/orders' ? orders : pageOf(path)) });
  const { findPurchase }: typeof import('./findPurchase') = require('./findPurchase');
  const purchase = findPurchase(debt).then(
    (answer) => answer?.data.attributes.slug ?? 'none',
    () => 'unknown',
  );
  expect(await purchase).toBe(found);
});
