import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { readCartAgain } from '@/api/cart/onCartEdited';
import { orderStateOf } from '@/api/orders/orderState';
import type { OrderResponse } from '@/api/orders/schemas';
import { useOrder } from '@/api/orders/useOrder';
import { useAuthSession } from '@/api/session/authSession';
import { useCartSession } from '@/api/session/cartSession';
import { useProfile } from '@/api/users/useProfile';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, returnTo } from '@/base/routes/moves';
import type { PaymentStackParams } from '@/base/routes/params';
import { isProfileComplete } from '@/catalogue/payment/isProfileComplete';
import { PaymentHeaderInfo } from '@/catalogue/payment/PaymentHeaderInfo';
import { PaymentHeaderNavigation } from '@/catalogue/payment/PaymentHeaderNavigation';
import { PaymentObtainInformationForm } from '@/catalogue/payment/PaymentObtainInformationForm';
import { PaymentWebViewContainer } from '@/catalogue/payment/PaymentWebViewContainer';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { haptics } from '@/elements/haptics';
import { Loader } from '@/elements/Loader';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { useScreenFocus } from '@/elements/useScreenFocus';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { membersOnly } from '@/entries/members/membersOnly';
import { leavePaidOrder } from './leavePaidOrder';

const POLL = 3000;

type Props = NativeStackScreenProps<PaymentStackParams, 'details'>;

/** Where a created order is paid. Only the order itself says what came of it. */
const PaymentDetails = ({ route }: Props) => {
  const { id = '', status } = route.params ?? {};
  // The gateway's way back names the order alone.
  const [cartRouteKey] = useState(route.params?.cart_route_key);
  const hasReturned = status === 'inprogress';
  const isSettled = useRef(false);

  const { bottom } = useSafeAreaInsets();
  const { isScreenFocused } = useScreenFocus();
  const { data: session, isFetched: isSessionRead } = useAuthSession();
  const { data: cart } = useCartSession();
  useScreenEvent('payment');
  useOneSignalPageValueTrigger('payment');

  const userId = Number(session?.id) || 0;
  const profile = useProfile({
    params: { id: userId },
    queryOptions: { enabled: isSessionRead && Boolean(session?.isAuthorized) && userId !== 0 },
  });
  const order = useOrder({
    params: { id },
    queryOptions: {
      enabled: id !== '' && isSessionRead && profile.isFetched && isScreenFocused,
      refetchInterval: ({ state }) =>
        hasReturned && orderStateOf(state.data?.data.attributes.status) === 'open' && POLL,
      refetchIntervalInBackground: hasReturned,
    },
  });

  const attributes = order.data?.data.attributes;
  const state = orderStateOf(attributes?.status);

  const settle = (answer: OrderResponse) => {
    if (isSettled.current || state === 'unknown' || state === 'open') return;
    isSettled.current = true;
    if (state === 'paid') {
      haptics.success();
      leavePaidOrder(answer, cartRouteKey);
    } else {
      haptics.error();
      const { cart_slug, payment_mode: payment_method } = answer.data.attributes;
      const params = { id: cart_slug ?? cart?.id, status: 'failed', payment_method };
      returnTo('cart', { screen: 'details', params });
    }
  };
  useEffect(() => {
    // The last answer may come after another page has opened over this one.
    if (order.data && !order.isPlaceholderData && isScreenFocused) settle(order.data);
  }, [order.data, order.isPlaceholderData, isScreenFocused]);

  // Who leaves before the bank has answered finds the cart as it is now.
  useEffect(() => readCartAgain, []);

  const leave = () => {
    const cartId = state === 'paid' ? cart?.id : attributes?.cart_slug;
    if (canGoBack() || !cartId) goBack();
    else returnTo('cart', { screen: 'details', params: { id: cartId } });
  };
  const retry = () => {
    if (!profile.data) profile.refetch();
    if (!order.data) order.refetch();
  };

  const isWaiting = state === 'paid' || (state === 'open' && hasReturned);
  const payment = ({ amount, payment_link, payment_system }: OrderResponse['data']['attributes']) => (
    <>
      <PaymentHeaderInfo amount={amount} />
      <View style={[styles.card, { marginBottom: bottom + 10 }]}>
        <PaymentWebViewContainer url={payment_link ?? ''} system={payment_system ?? ''} />
        {isWaiting && <Loader size="large" color={fillLight} style={[StyleSheet.absoluteFill, styles.veil]} />}
      </View>
    </>
  );

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.fill}>
      <PostHogScreenShot properties={{ screen_name: 'payment', screen_type: 'payment', payment_id: id }} />
      <PaymentHeaderNavigation onPressBack={leave} />
      <WhenLoaded query={profile} onRetry={retry}>
        {(person) => (
          <WhenLoaded query={order} onRetry={retry}>
            {({ data }) =>
              isProfileComplete(person) ? (
                payment(data.attributes)
              ) : (
                <PaymentObtainInformationForm profile={person} onSaved={profile.refetch} />
              )
            }
          </WhenLoaded>
        )}
      </WhenLoaded>
    </SafeAreaViewFixed>
  );
};

export const PaymentDetailsScreen = membersOnly(PaymentDetails);

const { fillLight, shadowHeavy, glassDark } = LightTheme.colors;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: {
    flex: 1,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: fillLight,
    shadowColor: shadowHeavy,
    shadowOpacity: 0.08,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: 1 },
    elevation: 2,
  },
  veil: { justifyContent: 'center', borderRadius: 12, backgroundColor: glassDark },
});
