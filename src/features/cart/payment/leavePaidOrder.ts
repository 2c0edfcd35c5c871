import { CommonActions } from '@react-navigation/native';
import { adoptCurrentCart } from '@/api/cart/adoptCurrentCart';
import { announceCartReplaced } from '@/api/cart/cartReplacement';
import { isPageAboutPayment, markOutcomeShown, wasOrderedHere } from '@/api/orders/ownPayments';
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

/** Reports a purchase once, from the phone that made it. Resolves to whether the user should be asked to rate the app. */
const trackOwnPurchase = async (slug: string, order: OrderResponse) => {
  if (!wasOrderedHere(slug)) return false;
  return trackPurchaseOnce(order, () => trackPurchase({ response: order })).catch(reportError);
};

/** Replaces the payment page with the list of orders. It may be the only page, covered by others, or closed already. */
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

/** After this time the user is told that the payment succeeded, even if their next cart is still unknown. */
const NEXT_CART_TIMEOUT_MS = 10_000;

const leave = async (slug: string, order: OrderResponse) => {
  const { cart_slug } = order.data.attributes;
  const { id: payer } = getAuthSession();
  /** `false` once the payer has signed out: only they may be told about the purchase, at their next sign-in. */
  const isHere = () => getAuthSession().id === payer;

  const before = pageInFront();
  const wasWaiting = isPageAboutPayment(before.id, slug);

  const id = await withTimeout(NEXT_CART_TIMEOUT_MS, adoptCurrentCart()).catch(reportError);
  if (!isHere()) return;
  if (id && cart_slug) announceCartReplaced({ slug: id, lastSlug: cart_slug });
  const with_review = await trackOwnPurchase(slug, order);
  const page = pageInFront();
  // On a page about this payment the user waits for the result: the orders open at once. Elsewhere they are asked.
  const isWaiting = isPageAboutPayment(page.id, slug) || (wasWaiting && page.key === before.key);
  const isWanted = isWaiting || (await askToLeave());
  if (!isHere()) return;
  // "success" makes the list confirm the payment, as the alert has done already. But only then does it ask for a rating.
  if (isWanted) showOrders({ id: slug, status: isWaiting || with_review ? 'success' : undefined, with_review });
  // Without an alert, the user learns of it only from the list of orders, which marks it then.
  if (!isWaiting) await markOutcomeShown(slug);
};

const underWay = new Map<string, Promise<void>>();

/** Leads from a paid cart to the list of orders, and switches the app to the member's next cart, if there is one. */
export const leavePaidOrder = (slug: string, order: OrderResponse) => {
  const leaving = underWay.get(slug) ?? leave(slug, order).finally(() => underWay.delete(slug));
  underWay.set(slug, leaving);
  return leaving;
};
