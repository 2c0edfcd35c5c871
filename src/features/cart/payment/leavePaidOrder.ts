import { CommonActions } from '@react-navigation/native';
import { takeUpCurrentCart } from '@/api/cart/takeUpCurrentCart';
import type { OrderResponse } from '@/api/orders/schemas';
import { getAuthSession } from '@/api/session/authSession';
import { updateCartSession } from '@/api/session/cartSession';
import { within } from '@/api/within';
import { changeRoutes } from '@/base/routes/changeRoutes';
import { navigationRef } from '@/base/routes/moves';
import type { OrderStackParams } from '@/base/routes/params';
import { tellPurchase } from '@/events/purchaseEvents';
import { reportError } from '@/platform/errorReports/reportError';
import { checkAnalyticsCaptured, handleInAppReviewForPurchase, markAnalyticsCaptured } from './onlinePurchases';

/** Tells the services once an order; answers whether to ask how the person likes the app. */
const tellOnce = async (response: OrderResponse) => {
  if (await checkAnalyticsCaptured(response.data.id)) return false;
  tellPurchase({ response });
  await markAnalyticsCaptured(response.data.id);
  return handleInAppReviewForPurchase();
};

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

/** Who has paid is told so, with or without a next cart. */
const PATIENCE = 10_000;

/**
 * From the payment of an order that is paid to the list of orders. What was bought left the cart: the member goes on with
 * the one that the marketplace now holds for them, if any.
 */
export const leavePaidOrder = async (order: OrderResponse, cartRouteKey: string | undefined) => {
  const { id: payer } = getAuthSession();
  const id = await within(PATIENCE, takeUpCurrentCart()).catch(reportError);
  // Who has signed out meanwhile takes the purchase along: nothing of it is for the next person.
  if (getAuthSession().id !== payer) return;
  if (!id) await updateCartSession({ id });
  if (cartRouteKey) changeRoutes(({ key }) => key === cartRouteKey, { id });
  const with_review = await tellOnce(order).catch(reportError);
  showOrders({ id: order.data.attributes.slug, status: 'success', with_review });
};
