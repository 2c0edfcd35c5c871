import { apiClient } from '@/api/client/apiClient';
import type { OrderResponse } from '@/api/orders/schemas';
import { updateCartSession } from '@/api/session/cartSession';
import {
  addPurchaseOutcome,
  captureOrderSubmitted,
  logAppsFlyerPurchase,
  logFacebookPurchase,
  logPurchaseEvent,
  trackTikTokPurchase,
} from '@/app/events/purchaseEvents';
import { changeRoutes } from '@/app/routes/changeRoutes';
import { canGoBack, goBack, open } from '@/app/routes/moves';
import { checkAnalyticsCaptured, handleInAppReviewForPurchase, markAnalyticsCaptured } from './onlinePurchases';

/** What was bought left the cart: the member goes on with the one that the marketplace now holds for them, if any. */
const takeUpNextCart = async () => {
  try {
    const { data } = await apiClient.get('/api/v3/current_cart');
    return data.attributes.slug;
  } catch {
    return undefined;
  }
};

/** Tells the services once an order; answers whether to ask how the person likes the app. */
const tellPurchase = async (response: OrderResponse) => {
  if (await checkAnalyticsCaptured(response.data.id)) return false;
  logPurchaseEvent({ response });
  captureOrderSubmitted({ response });
  logFacebookPurchase({ response });
  trackTikTokPurchase({ response });
  logAppsFlyerPurchase({ response });
  addPurchaseOutcome({ response });
  await markAnalyticsCaptured(response.data.id);
  return handleInAppReviewForPurchase();
};

/** From the payment of an order that is paid to the list of orders, with the next cart under it. */
export const leavePaidOrder = async (order: OrderResponse, cartRouteKey: string | undefined) => {
  const id = await takeUpNextCart();
  await updateCartSession({ id });
  if (cartRouteKey) changeRoutes(({ key }) => key === cartRouteKey, { id });
  const with_review = await tellPurchase(order);
  if (canGoBack()) goBack();
  open('order', { screen: 'list', params: { id: order.data.attributes.slug, status: 'success', with_review } });
};
