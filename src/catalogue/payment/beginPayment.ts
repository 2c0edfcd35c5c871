import { invalidateCart } from '@/api/cart/storeEditedCart';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { apiClient } from '@/api/client/apiClient';
import { requireValue } from '@/api/client/writeOnce';
import { findPurchase } from '@/api/orders/findPurchase';
import { readDebt, updatePaymentFromOrder } from '@/api/orders/ownPayments';
import { type Debt, isSameIfKnown, type PaymentPurpose } from '@/api/orders/payments';
import type { OrderResponse } from '@/api/orders/schemas';
import { refetchOrders } from '@/api/orders/useOrder';
import { queryClient } from '@/api/queryClient';
import { getAuthSession } from '@/api/session/authSession';
import { rejectIfSignedOut } from '@/api/session/guestParams';
import { addOneSignalOutcomeByName } from '@/base/analytics/oneSignalOutcomes';
import { i18n } from '@/base/texts/i18n';
import { haptics } from '@/elements/haptics';
import type { Visit } from '@/elements/visit/createVisit';
import { trackCheckout } from '@/events/checkoutEvents';
import { showAlert } from '@/platform/alerts/showAlert';
import { formatMoney } from '../useCurrencyLabel';

/** Finds a free order whose response was lost: only free orders count as paid at once. */
const findFree = async ({ cart, bill }: PaymentPurpose) => {
  const order = await findPurchase({ cart, bill });
  return order?.data.attributes.amount === 0 ? order : undefined;
};

const send = ({ purpose, mode, sum }: Debt) => {
  const write = {
    about: i18n.t('writes.order'),
    isComplete: ({ data }: OrderResponse) => data?.attributes?.slug,
    // The marketplace lists no unpaid orders, so a lost one can't be found. The next press just creates another.
    findResult: async () => (sum ? undefined : findFree(purpose)),
  };
  const { cart: cart_url, bill } = purpose;
  if (!cart_url) {
    return apiClient.post('/api/v3/offline_payments/:id/orders', undefined, {
      params: { id: requireValue(bill) },
      ...write,
    });
  }
  return apiClient.post('/api/v3/orders', undefined, { queries: { cart_url, payment_mode: mode }, ...write });
};

const order = async (debt: Debt) => {
  const { purpose, mode = 'regular', sum } = debt;
  const { id: owner, isAuthorized } = getAuthSession();
  // The session has expired since the press. Sent without a token, the order would be refused with a message.
  if (!isAuthorized) throw new ApiRequestError({ status: 401, hasEndedSession: true });
  const response = await rejectIfSignedOut(() => send(debt));
  const { slug, amount } = response.data.attributes;
  await updatePaymentFromOrder(response, { purpose, mode, sum: amount ?? sum, owner, slug, state: 'open' });
  if (purpose.cart) {
    haptics.success();
    trackCheckout({ response });
    addOneSignalOutcomeByName({ name: 'initiated_checkout' });
  }
  return { slug, amount };
};

const DECLINE_BUTTONS = { already_paid: 'buttons.not_paid_yet', price_changed: 'buttons.later' } as const;

/** Asks whether to show the payment. Resolves to `false` if the user leaves the page. */
const askToSeePayment = (reason: keyof typeof DECLINE_BUTTONS, sum: number | undefined, visit: Visit) =>
  new Promise<boolean>((resolve) => {
    visit.signal.addEventListener('abort', () => resolve(false));
    const message = i18n.t(`texts.${reason}_message`, { amount: formatMoney(sum, i18n.locale) });
    visit.runWhenInFront(() =>
      showAlert(i18n.t(`texts.${reason}`), message, [
        { text: i18n.t(DECLINE_BUTTONS[reason]), style: 'cancel', onPress: () => resolve(false) },
        { text: i18n.t('buttons.see_payment'), onPress: () => resolve(true) },
      ]),
    );
  });

/**
 * The only place that creates orders. Returns the slug of the order to pay, if any. A payment that has already begun
 * for the same debt is resumed or asked about, so that nobody pays twice. The user is also asked if the sum has
 * changed.
 */
export const beginPayment = async (debt: Debt, visit: Visit): Promise<string | undefined> => {
  await refetchOrders();
  const { toShow, tried } = await readDebt(debt);
  if (toShow) return toShow.slug;
  if (tried && (await askToSeePayment('already_paid', tried.sum, visit))) return tried.slug;
  // The bank may have confirmed the payment while the question was open: then the user has been told already.
  if (tried && (await readDebt(debt)).paid) return undefined;
  visit.throwIfEnded();
  const { slug, amount } = await order(debt);
  // The order may be free, or the bank has confirmed an earlier one meanwhile.
  const { paid } = await readDebt(debt);
  if (paid) return paid.slug;
  if (isSameIfKnown(amount, debt.sum)) return slug;
  invalidateCart();
  queryClient.invalidateQueries({ queryKey: ['offline_payment'] });
  return (await askToSeePayment('price_changed', amount, visit)) ? slug : undefined;
};
