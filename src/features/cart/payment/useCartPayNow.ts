import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isReselectAddons } from '@/api/cart/isReselectAddons';
import { readCartAgain } from '@/api/cart/onCartEdited';
import { ApiRequestError } from '@/api/client/ApiRequestError';
import { apiClient } from '@/api/client/apiClient';
import { isTold } from '@/api/client/writeOnce';
import { begunOrders, noteOrder } from '@/api/orders/begunOrders';
import { findOrder } from '@/api/orders/findOrder';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { getAuthSession } from '@/api/session/authSession';
import { getDeviceSession } from '@/api/session/deviceSession';
import { addOneSignalOutcomeByName } from '@/base/analytics/oneSignalOutcomes';
import { open } from '@/base/routes/moves';
import { preload } from '@/base/routes/preload';
import { i18n } from '@/base/texts/i18n';
import { useBegunOrder } from '@/catalogue/payment/useBegunOrder';
import { haptics } from '@/elements/haptics';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { Visit } from '@/elements/visit/createVisit';
import { useIsInFront, useVisit } from '@/elements/visit/Place';
import { tellCheckout } from '@/events/checkoutEvents';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { type Cart, purchaseOf } from '../page/linesToPay';
import { leavePaidOrder } from './leavePaidOrder';

type Input = {
  cart_id: string;
  /** Withdrawn add-ons have to be chosen again before the cart can be paid. */
  onOpenRemovedProductOptionsModal: (mode: PaymentMode) => void;
};

/** After signing in a guest comes back to this cart page; a cart that an agent made keeps to itself. */
const signInFirst = async (cartId: string, routeKey: string, visit: Visit) => {
  const isTemporary = async () => {
    const answer = await apiClient.get('/api/v3/carts/:id', {
      params: { id: cartId },
      queries: { device_id: getDeviceSession().id },
    });
    return answer.data.attributes.temporary;
  };
  const cart_route_key = cartId && (await isTemporary()) ? undefined : routeKey;
  if (visit.isInFront()) open('sign_in_modal', { tab: 'sign_in', cart_route_key });
};

/** After this long no bank says any more that something was paid, and the gateway's page is too old to pay there. */
const PATIENCE = 10 * 60_000;

/** The payment that was begun for just this: whoever has paid there and left must not pay for it twice. */
const findOpenOrder = (content: string) =>
  begunOrders
    .get()
    .orders.findLast(
      ({ state, cart }) => state === 'open' && cart?.content === content && Date.now() - cart.orderedAt < PATIENCE,
    )?.slug;

const createOrder = async (cartId: string, paymentMode: PaymentMode, content: string) => {
  const response = await apiClient.post('/api/v3/orders', undefined, {
    queries: { cart_url: cartId, payment_mode: paymentMode },
    about: i18n.t('writes.order'),
    // One that costs nothing is paid at once, and the cart is gone.
    findDone: () => findOrder(({ cart_slug, amount }) => cart_slug === cartId && amount === 0),
  });
  noteOrder(response.data.attributes.slug, response, { cart: { content, orderedAt: Date.now() } });
  haptics.success();
  tellCheckout({ response });
  addOneSignalOutcomeByName({ name: 'initiated_checkout' });
  return response.data.attributes.slug;
};

/**
 * Whoever has left the payment before the bank answered hears in the cart that it is paid. Tells whether they are on the
 * way to their orders: there is nothing left to pay for.
 */
const useLeftPayment = (cartId: string, routeKey: string) => {
  const [isLeaving, setLeaving] = useState(false);
  const order = useBegunOrder(({ answer }) => cartId !== '' && answer.data.attributes.cart_slug === cartId);
  const isInFront = useIsInFront();
  const openSlug = useRef<string>(undefined);
  const look = useEffectEvent(() => {
    const wasOpen = order !== undefined && openSlug.current === order.slug;
    openSlug.current = order?.state === 'open' ? order.slug : undefined;
    if (isInFront && wasOpen && order.state === 'paid') {
      setLeaving(true);
      leavePaidOrder(order.answer, routeKey)
        .catch(reportError)
        .finally(() => setLeaving(false));
    }
  });
  useEffect(() => look(), [order]);
  return isLeaving;
};

/**
 * Turns the cart into an order and goes on to its payment. Used on the cart's own page; nobody is taken along who has gone
 * on to another one while the marketplace was thinking.
 */
export const useCartPayNow = ({ cart_id, onOpenRemovedProductOptionsModal }: Input) => {
  const { key } = useRoute();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();
  const isLeaving = useLeftPayment(cart_id, key);

  const refuse = (error: unknown, mode: PaymentMode) => {
    haptics.error();
    reportError(error);
    if (!visit.isInFront()) return;
    if (isReselectAddons(error)) return onOpenRemovedProductOptionsModal(mode);
    showAlert(i18n.t('texts.error'), i18n.t('texts.unable_to_create_order'));
    readCartAgain();
  };

  const payAsGuest = (mode: PaymentMode) =>
    signInFirst(cart_id, key, visit).catch((error) => {
      if (!isReselectAddons(error)) throw error;
      refuse(error, mode);
    });

  const payAsMember = async (mode: PaymentMode, cart: Cart) => {
    const content = purchaseOf(cart, mode);
    preload('payment');
    try {
      const id = findOpenOrder(content) ?? (await createOrder(cart_id, mode, content));
      if (visit.isInFront()) open('payment', { screen: 'details', params: { id, cart_route_key: key } });
    } catch (error) {
      if (error instanceof ApiRequestError && error.hasEndedSession) await payAsGuest(mode);
      else if (!isTold(error)) refuse(error, mode);
    }
  };

  const onPress = (mode: PaymentMode, cart: Cart) =>
    run(async () => {
      if (!visit.isInFront()) return;
      if (!getAuthSession().isAuthorized) await payAsGuest(mode);
      else if (cart_id) await payAsMember(mode, cart);
    });

  return { onPress, isLoading: isBusy || isLeaving };
};
