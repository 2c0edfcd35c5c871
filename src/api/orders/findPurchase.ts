import { isRecent } from '@/base/time/isRecent';
import { apiClient } from '../client/apiClient';
import { withRecord } from '../withRecord';
import { orderStateOf } from './orderState';
import { isAlike, type Purpose } from './payments';
import { readDate } from './readDate';
import { readOrders } from './readOrders';

/** Another phone may have bought something else since. */
const MOST = 3;

const DAY = 86_400_000;

/**
 * The purchase that has paid this, among the newest: only its own page says what it was for. A bill of something bought doesn't
 * say so even there: it was paid at its branch within a day, the rest of a deposit with this amount.
 */
export const findPurchase = async ({ cart, bill, item, step, branch, amount }: Purpose) => {
  const { data } = await readOrders();
  const newest = data
    .map(({ attributes }) => attributes)
    .filter(({ status }) => orderStateOf(status) === 'paid')
    .sort((one, other) => (other.created_at ?? '').localeCompare(one.created_at ?? ''))
    .slice(0, MOST);
  for (const { slug, created_at } of newest) {
    const order = await withRecord(apiClient.get('/api/v3/orders/:id', { params: { id: slug } }));
    const { amount: paid = 0, promo_code_discount_value: saved = 0, ...bought } = order.data.attributes;
    const madeAt = Number(readDate(created_at?.replaceAll('.', '-')));
    const isNewAtBranch = isRecent(madeAt, DAY, Date.now()) && Number(bought.location?.id) === branch;
    const isForItem = item && isNewAtBranch && (step || isAlike(paid + saved, amount));
    const isMeant = cart ? bought.cart_slug === cart : bought.offline_payment_id === bill || isForItem;
    if (isMeant) return order;
  }
  return undefined;
};
