import { CommonActions } from '@react-navigation/native';
import { adoptCurrentCart } from '@/api/cart/adoptCurrentCart';
import { announceCartReplaced } from '@/api/cart/cartReplacement';
import { isPageAboutPayment, markPaymentShown, wasPaidHere } from '@/api/orders/ownPayments';
import type { OrderResponse } from '@/api/orders/schemas';
import { getAuthSession } from '@/api/session/authSession';
import { navigationRef } from '@/base/routes/navigation';
import type { OrderStackParams } from '@/base/routes/params';
import { i18n } from '@/base/texts/i18n';
import { createPurchaseTracker } from '@/catalogue/payment/createPurchaseTracker';
import { trackPurchase } from '@/events/purchaseEvents';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';

const trackPurchaseOnce = createPurchaseTracker({ trackedOrders: 'ORDER_ANALYTICS_CAPTURED', count: 'PURCHASE_COUNT' });

/**
 * The orders take the place of the payment page, wherever that stands by now: it may be the only page, lie under another
 * one, or have been left already.
 */
const showOrders = (params: OrderStackParams['list']) => {
  const root = navigationRef.getRootState();
  if (!root) return;
  const others = root.routes.filter(({ name }) => name !== 'payment');
  const below = others.at(-1)?.name === 'order' ? others.slice(0, -1) : others;
  const routes = [...below, { name: 'order', params: { screen: 'list', params } }];
  navigationRef.dispatch({ ...CommonActions.reset({ ...root, routes, index: below.length }), target: root.key });
};

const askToLeave = () =>
  new Promise<boolean>((answer) =>
    showAlert(i18n.t('texts.payment_successful'), i18n.t('texts.payment_successful_description'), [
      { text: i18n.t('buttons.later'), style: 'cancel', onPress: () => answer(false) },
      { text: i18n.t('buttons.view_my_purchase'), onPress: () => answer(true) },
    ]),
  );

const pageInFront = () => {
  const { key, params } = navigationRef.getCurrentRoute() ?? {};
  return { key, id: (params as { id?: string } | undefined)?.id };
};

/** Who has paid is told so, with or without a next cart. */
const NEXT_CART_TIMEOUT_MS = 10_000;

const leave = async (slug: string, order: OrderResponse) => {
  const { cart_slug } = order.data.attributes;
  const { id: payer } = getAuthSession();
  /** Who has signed out meanwhile takes the purchase along, and hears of it when they are back. */
  const isHere = () => getAuthSession().id === payer;

  const before = pageInFront();
  const wasWaiting = isPageAboutPayment(before.id, slug);

  const id = await withTimeout(NEXT_CART_TIMEOUT_MS, adoptCurrentCart()).catch(reportError);
  if (!isHere()) return;
  if (id && cart_slug) announceCartReplaced({ slug: id, lastSlug: cart_slug });
  // The services hear of a purchase from the phone that has made it.
  const with_review =
    wasPaidHere(slug) && (await trackPurchaseOnce(order, () => trackPurchase({ response: order })).catch(reportError));
  const page = pageInFront();
  // On the pages of the debt people wait for the bank, and the orders say it by themselves. Nobody else is taken away unasked.
  const isWaiting = isPageAboutPayment(page.id, slug) || (wasWaiting && page.key === before.key);
  const isWanted = isWaiting || (await askToLeave());
  if (!isHere()) return;
  if (isWanted) showOrders({ id: slug, status: isWaiting ? 'success' : undefined, with_review });
  await markPaymentShown(slug);
};

const underWay = new Map<string, Promise<void>>();

/**
 * From the payment of a cart that is paid to the list of orders. What was bought left the cart: the member goes on with the
 * one that the marketplace now holds for them, if any.
 */
export const leavePaidOrder = (slug: string, order: OrderResponse) => {
  const leaving = underWay.get(slug) ?? leave(slug, order).finally(() => underWay.delete(slug));
  underWay.set(slug, leaving);
  return leaving;
};
