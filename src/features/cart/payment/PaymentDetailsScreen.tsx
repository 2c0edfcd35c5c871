import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { isCartGone } from '@/api/cart/isCartGone';
import { readCartAgain } from '@/api/cart/onCartEdited';
import { useCart } from '@/api/cart/useCart';
import { apiClient } from '@/api/client/apiClient';
import { orderStateOf } from '@/api/orders/orderState';
import { readOrder } from '@/api/orders/ownPayments';
import { useCartSession } from '@/api/session/cartSession';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/moves';
import type { PaymentStackParams } from '@/base/routes/params';
import { OrderPaymentContent } from '@/catalogue/payment/OrderPaymentContent';
import { PaymentHeaderNavigation } from '@/catalogue/payment/PaymentHeaderNavigation';
import { useOrderPayment } from '@/catalogue/payment/useOrderPayment';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { useIsInFront } from '@/elements/visit/Place';
import { useEachLook } from '@/elements/visit/useEachLook';
import { membersOnly } from '@/entries/members/membersOnly';
import { reportError } from '@/platform/errorReports/reportError';
import { leavePaidOrder } from './leavePaidOrder';

type Props = NativeStackScreenProps<PaymentStackParams, 'details'>;

/** Where the order of a cart is paid. */
const PaymentDetails = ({ route }: Props) => {
  const { id = '', status } = route.params ?? {};
  const { data: cart } = useCartSession();
  useScreenEvent('payment');
  useOneSignalPageValueTrigger('payment');

  const payment = useOrderPayment({
    id,
    hasReturned: status === 'inprogress',
    onSettled: (state, order, slug) => (state === 'paid' ? leavePaidOrder(slug, order) : showCart()),
  });
  const cart_slug = payment.order.data?.data.attributes.cart_slug ?? cart?.id ?? '';
  const showCart = () => returnTo('cart', { screen: 'details', params: { id: cart_slug } });

  // A cart that was paid on another phone is gone, and nobody may pay for it here.
  const isOpen = useIsInFront() && payment.state === 'open';
  const { error, refetch } = useCart(cart_slug, {}, isOpen && cart_slug !== '');
  const isGone = isCartGone(error) && isOpen;
  useEachLook(() => isOpen && refetch());
  const leaveIfPaid = useEffectEvent(async () => {
    const { data: [newest] = [] } = await apiClient.get('/api/v3/orders');
    const order = newest && (await readOrder(newest.attributes.slug));
    const isPaid = orderStateOf(order?.data.attributes.status) === 'paid';
    if (order && isPaid && order.data.attributes.cart_slug === cart_slug)
      await leavePaidOrder(order.data.attributes.slug, order);
  });
  useEffect(() => {
    if (isGone) leaveIfPaid().catch(reportError);
  }, [isGone]);

  // Who leaves before the bank has answered finds the cart as it is now.
  useEffect(() => readCartAgain, []);

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.fill}>
      <PostHogScreenShot properties={{ screen_name: 'payment', screen_type: 'payment', payment_id: id }} />
      <PaymentHeaderNavigation onPressBack={() => (canGoBack() ? goBack() : showCart())} />
      <OrderPaymentContent payment={payment} />
    </SafeAreaViewFixed>
  );
};

export const PaymentDetailsScreen = membersOnly(PaymentDetails);

const styles = StyleSheet.create({ fill: { flex: 1 } });
