import { format } from 'date-fns/format';
import { apiClient } from '../client/apiClient';
import { withRecord } from '../withRecord';
import { orderStateOf } from './orderState';
import { isAlike, type Purpose } from './payments';
import { atClinic } from './readDate';
import { readOrders } from './readOrders';

/** Another phone may have bought something else since. */
const MOST = 3;

/**
 * The purchase that has paid this, among the newest: only its own page says what it was for. A bill of something bought doesn't
 * say so even there: a step was paid at its branch, the rest of a deposit today, with this amount.
 */
export const findPurchase = async ({ cart, bill, item, step, branch, amount }: Purpose) => {
  const today = format(atClinic(new Date()), 'yyyy.MM.dd');
  const purchases = (await readOrders()).data.filter(({ attributes }) => orderStateOf(attributes.status) === 'paid');
  for (const { attributes } of purchases.slice(0, MOST)) {
    const order = await withRecord(apiClient.get('/api/v3/orders/:id', { params: { id: attributes.slug } }));
    const { amount: paid = 0, promo_code_discount_value: saved = 0, ...bought } = order.data.attributes;
    const isRest = attributes.created_at?.startsWith(today) && isAlike(paid + saved, amount);
    const isForItem = item && Number(bought.location?.id) === branch && (step || isRest);
    const isMeant = cart ? bought.cart_slug === cart : bought.offline_payment_id === bill || isForItem;
    if (isMeant) return order;
  }
  return undefined;
};
