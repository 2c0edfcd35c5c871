import { isRecent } from '@/base/time/isRecent';
import { DAY } from '@/base/time/units';
import { apiClient } from '../client/apiClient';
import { requireRecord } from '../requireRecord';
import { fetchOrders } from './fetchOrders';
import { orderStateOf } from './orderState';
import { parseMarketplaceTime } from './parseMarketplaceTime';
import { isSameIfKnown, type PaymentPurpose } from './payments';

/** Another phone may have bought something else since, so the newest order alone isn't enough. */
const MAX_ORDERS = 3;

/**
 * Finds the order that has paid for something, among the newest. The list doesn't say what an order was for, so each is loaded. A
 * bill for an earlier purchase doesn't say it even then: its branch and day must match, and for the rest of a deposit the amount.
 */
export const findPurchase = async ({ cart, bill, item, step, branch, amount }: PaymentPurpose) => {
  const { data } = await fetchOrders();
  const newest = data
    .map(({ attributes }) => attributes)
    .filter(({ status }) => orderStateOf(status) === 'paid')
    .sort((one, other) => (other.created_at ?? '').localeCompare(one.created_at ?? ''))
    .slice(0, MAX_ORDERS);
  for (const { slug, created_at } of newest) {
    const order = await requireRecord(apiClient.get('/api/v3/orders/:id', { params: { id: slug } }));
    const { amount: paid = 0, promo_code_discount_value: saved = 0, ...bought } = order.data.attributes;
    const madeAt = Number(parseMarketplaceTime(created_at?.replaceAll('.', '-')));
    const isNewAtBranch = isRecent(madeAt, DAY, Date.now()) && Number(bought.location?.id) === branch;
    const isForItem = item && isNewAtBranch && (step || isSameIfKnown(paid + saved, amount));
    const isMeant = cart ? bought.cart_slug === cart : bought.offline_payment_id === bill || isForItem;
    if (isMeant) return order;
  }
  return undefined;
};
