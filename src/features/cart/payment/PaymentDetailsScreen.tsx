import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { invalidateCart } from '@/api/cart/storeEditedCart';
import { useCartSession } from '@/api/session/cartSession';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/navigation';
import type { PaymentStackParams } from '@/base/routes/params';
import { OrderPaymentContent } from '@/catalogue/payment/OrderPaymentContent';
import { PaymentHeaderNavigation } from '@/catalogue/payment/PaymentHeaderNavigation';
import { useOrderPayment } from '@/catalogue/payment/useOrderPayment';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { leavePaidOrder } from './leavePaidOrder';

type Props = NativeStackScreenProps<PaymentStackParams, 'details'>;

/** The payment page for a cart's order. */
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

  // Refetch the cart when the user leaves, as the bank may not have answered yet.
  useEffect(() => invalidateCart, []);

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.fill}>
      <PostHogScreenShot properties={{ screen_name: 'payment', screen_type: 'payment', payment_id: id }} />
      <PaymentHeaderNavigation onPressBack={() => (canGoBack() ? goBack() : showCart())} />
      <OrderPaymentContent payment={payment} />
    </SafeAreaViewFixed>
  );
};

export const PaymentDetailsScreen = withSignInGuard(PaymentDetails);

const styles = StyleSheet.create({ fill: { flex: 1 } });
