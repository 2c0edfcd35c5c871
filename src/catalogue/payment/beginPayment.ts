import { readCartAgain } from '@/api/cart/onCartEdited';
import { apiClient } from '@/api/client/apiClient';
import { needed } from '@/api/client/writeOnce';
import { findPurchase } from '@/api/orders/findPurchase';
import { noteOrder, readDebt } from '@/api/orders/ownPayments';
import { type Debt, isAlike, type Purpose } from '@/api/orders/payments';
import type { OrderResponse } from '@/api/orders/schemas';
import { readOrdersAgain } from '@/api/orders/useOrder';
import { queryClient } from '@/api/queryClient';
import { whileHere } from '@/api/session/asker';
import { getAuthSession } from '@/api/session/authSession';
import { addOneSignalOutcomeByName } from '@/base/analytics/oneSignalOutcomes';
import { i18n } from '@/base/texts/i18n';
import { haptics } from '@/elements/haptics';
import type { Visit } from '@/elements/visit/createVisit';
import { tellCheckout } from '@/events/checkoutEvents';
import { showAlert } from '@/platform/alerts/showAlert';
import { writeMoney } from '../useCurrencyLabel';

/** After a lost answer: only what costs nothing is paid at once. */
const findFree = async ({ cart, bill }: Purpose) => {
  const order = await findPurchase({ cart, bill });
  return order?.data.attributes.amount === 0 ? order : undefined;
};

const send = ({ purpose, mode, sum }: Debt) => {
  const write = {
    about: i18n.t('writes.order'),
    isWhole: ({ data }: OrderResponse) => data?.attributes?.slug,
    // No list has the orders that wait for their payment, and nothing comes of one that nobody has seen: the next press makes
    // another.
    findDone: async () => (sum ? undefined : findFree(purpose)),
  };
  const { cart: cart_url, bill } = purpose;
  if (!cart_url) {
    return apiClient.post('/api/v3/offline_payments/:id/orders', undefined, { params: { id: needed(bill) }, ...write });
  }
  return apiClient.post('/api/v3/orders', undefined, { queries: { cart_url, payment_mode: mode }, ...write });
};

const order = async (debt: Debt) => {
  const { purpose, mode = 'regular', sum } = debt;
  const { id: owner } = getAuthSession();
  const response = await whileHere(() => send(debt));
  const { slug, amount } = response.data.attributes;
  await noteOrder(response, { purpose, mode, sum: amount ?? sum, owner, slug, state: 'open' });
  if (purpose.cart) {
    haptics.success();
    tellCheckout({ response });
    addOneSignalOutcomeByName({ name: 'initiated_checkout' });
  }
  return { slug, amount };
};

const NO = { already_paid: 'buttons.not_paid_yet', price_changed: 'buttons.later' } as const;

/** Whether they want to see the payment that is there. Who has gone doesn't. */
const wantsToSee = (why: keyof typeof NO, sum: number | undefined, visit: Visit) =>
  new Promise<boolean>((answer) => {
    visit.signal.addEventListener('abort', () => answer(false));
    const message = i18n.t(`texts.${why}_message`, { amount: writeMoney(sum, i18n.locale) });
    visit.goOn(() =>
      showAlert(i18n.t(`texts.${why}`), message, [
        { text: i18n.t(NO[why]), style: 'cancel', onPress: () => answer(false) },
        { text: i18n.t('buttons.see_payment'), onPress: () => answer(true) },
      ]),
    );
  });

/**
 * Nothing else orders anything. Answers the order whose payment is to be shown, if any: what was begun for the same debt is
 * asked about first and gone on with, so that nobody pays twice, and whoever is asked for another sum than they saw hears
 * that before they pay.
 */
export const beginPayment = async (debt: Debt, visit: Visit): Promise<string | undefined> => {
  await readOrdersAgain();
  const { begun, tried } = await readDebt(debt);
  if (begun) return begun.slug;
  if (tried && (await wantsToSee('already_paid', tried.sum, visit))) return tried.slug;
  // The bank may be faster than they, and then they have heard it.
  if (tried && (await readDebt(debt)).paid) return undefined;
  visit.check();
  const { slug, amount } = await order(debt);
  // The marketplace has it as paid, or the bank has answered meanwhile.
  const { paid } = await readDebt(debt);
  if (paid) return paid.slug;
  if (isAlike(amount, debt.sum)) return slug;
  readCartAgain();
  queryClient.invalidateQueries({ queryKey: ['offline_payment'] });
  return (await wantsToSee('price_changed', amount, visit)) ? slug : undefined;
};
