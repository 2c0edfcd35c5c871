import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { isReselectAddons } from '@/api/cart/isReselectAddons';
import { apiClient } from '@/api/client/apiClient';
import type { PaymentMode } from '@/api/orders/orderState';
import { getAuthSession } from '@/api/session/authSession';
import { getDeviceSession } from '@/api/session/deviceSession';
import { addOneSignalOutcomeByName } from '@/app/analytics/oneSignalOutcomes';
import {
  captureCheckoutStarted,
  logAppsFlyerInitiatedCheckout,
  logBeginCheckout,
  logFacebookInitiatedCheckout,
  trackTikTokCheckout,
} from '@/app/events/checkoutEvents';
import { open } from '@/app/routes/moves';
import { preload } from '@/app/routes/preload';
import { i18n } from '@/app/texts/i18n';
import { haptics } from '@/elements/haptics';
import { showAlert } from '@/platform/alerts/showAlert';
import '../texts';

type Input = {
  cart_id: string;
  /** Withdrawn add-ons have to be chosen again before the cart can be paid. */
  onOpenRemovedProductOptionsModal?: () => void;
};

/** After signing in a guest comes back to this cart page; a cart that an agent made keeps to itself. */
const signInFirst = async (cartId: string, routeKey: string) => {
  const isTemporary = async () => {
    const answer = await apiClient.get('/api/v3/carts/:id', {
      params: { id: cartId },
      queries: { device_id: getDeviceSession().id },
    });
    return answer.data.attributes.temporary;
  };
  const cart_route_key = cartId && (await isTemporary()) ? undefined : routeKey;
  open('sign_in_modal', { tab: 'sign_in', cart_route_key });
};

const createOrder = async (cartId: string, paymentMode: PaymentMode) => {
  const response = await apiClient.post('/api/v3/orders', undefined, {
    queries: { cart_url: cartId, payment_mode: paymentMode },
  });
  haptics.success();
  logBeginCheckout({ response });
  captureCheckoutStarted({ response });
  logFacebookInitiatedCheckout({ response });
  trackTikTokCheckout({ response });
  logAppsFlyerInitiatedCheckout({ response });
  addOneSignalOutcomeByName({ name: 'initiated_checkout' });
  return response.data.attributes.slug;
};

/** One payment at a time, whichever button asks for it: two taps come before a redraw. */
let isPaying = false;

/** Turns the cart into an order and goes on to its payment. Used on the cart's own page. */
export const useCartPayNow = ({ cart_id, onOpenRemovedProductOptionsModal }: Input) => {
  const { key } = useRoute();
  const navigation = useNavigation();
  const [isLoading, setLoading] = useState(false);

  const payAsMember = async (mode: PaymentMode) => {
    setLoading(true);
    try {
      const id = await createOrder(cart_id, mode);
      const cart_target_key = navigation.getState()?.key;
      open('payment', { screen: 'details', params: { id, cart_route_key: key, cart_target_key } });
    } catch (error) {
      haptics.error();
      if (isReselectAddons(error)) onOpenRemovedProductOptionsModal?.();
      else showAlert(i18n.t('texts.error'), i18n.t('texts.unable_to_create_order'));
    }
    setLoading(false);
  };

  const onPress = async (mode: PaymentMode = 'regular') => {
    if (isPaying) return;
    isPaying = true;
    if (getAuthSession().isAuthorized) {
      preload('payment');
      if (cart_id) await payAsMember(mode);
    } else {
      await signInFirst(cart_id, key).catch(haptics.error);
    }
    isPaying = false;
  };

  return { onPress, isLoading };
};
