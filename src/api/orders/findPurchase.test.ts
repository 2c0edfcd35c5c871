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
  ['nothing, as nothing was ever bought', null, 'none'],
  ['an empty list', { data: [], meta: {} }, 'none'],
  ['no list', { meta: {} }, 'unknown'],
  ['the purchase', { data: [order] }, 'a'],
  ['the purchase after earlier ones', { data: [...earlier, { ...order, attributes: bill }] }, 'a'],
  ['the rest of a deposit', { data: [{ ...order, attributes: bill }] }, 'a', REST],
  ['an equal bill of another day', { data: [{ ...order, attributes: lastBill }] }, 'none', REST],
  ['all that was left of a treatment', { data: [{ ...order, attributes: bill }] }, 'a', STEP],
  ['an earlier step, paid at the same branch', { data: [{ ...order, attributes: lastBill }] }, 'none', STEP],
])('asked what was bought, the marketplace answers with %s', async (_, orders, found, debt = { cart: 'mine' }) => {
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
