import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useIsMutating } from '@tanstack/react-query';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isCartGone } from '@/api/cart/isCartGone';
import { isReselectAddons } from '@/api/cart/isReselectAddons';
import { settleCart } from '@/api/cart/settleCart';
import { useCart } from '@/api/cart/useCart';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { getCartSession, useCartSession } from '@/api/session/cartSession';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { goBack } from '@/base/routes/moves';
import type { CartStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PaymentFailedDialog } from '@/catalogue/payment/PaymentFailedDialog';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { haptics } from '@/elements/haptics';
import { LightTheme } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { usePullToRefresh } from '@/elements/usePullToRefresh';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { SignInOffer } from '@/entries/members/SignInOffer';
import { useCartView } from '@/events/cartEvents';
import { reportError } from '@/platform/errorReports/reportError';
import { useCartPayNow } from '../payment/useCartPayNow';
import { CartAgreement } from './CartAgreement';
import { CartBrandCard } from './CartBrandCard';
import { CartFooter } from './CartFooter';
import { CartSheet } from './CartSheet';
import { EmptyCart } from './EmptyCart';
import { type Cart, linesToPay, linesWithoutBranch } from './linesToPay';
import { useCartDialog } from './useCartDialog';
import { useCartEdits } from './useCartEdits';
import { useCartReader } from './useCartReader';

/** Where a purchase is made ready and paid. */
export const CartDetailsScreen = ({ route, navigation }: NativeStackScreenProps<CartStackParams, 'details'>) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const { id = '', status, payment_method } = route.params ?? {};
  const { queries, isKnown, isMember } = useCartReader();
  const cartQuery = useCart(id, queries, isKnown && id !== '');
  const { data: response, error, isFetching, refetch } = cartQuery;
  const edits = useCartEdits(id);
  const answers = useOneAtATime();
  useCartView({ response });
  useOneSignalPageValueTrigger('cart');

  const forgetFailure = () => navigation.setParams({ status: undefined });
  const refreshControl = usePullToRefresh(() => {
    forgetFailure();
    return refetch();
  });
  const questions = useCartDialog(isReselectAddons(error));
  const { onPress: payNow, isLoading: isPaying } = useCartPayNow({
    cart_id: id,
    onOpenRemovedProductOptionsModal: questions.showRemovedAddons,
  });

  const cart = response?.data.attributes;
  /** The wallet may be closed before the marketplace has answered. */
  const isCouponChanging = useIsMutating({ mutationKey: ['cart', cart?.slug] }) > 0;
  const isGone = isCartGone(error);
  const { data: own } = useCartSession();

  /** Paid since, perhaps, still a guest's, or the last member's: whoever is here goes on with their own. */
  const settle = async () => {
    await settleCart();
    const { id: next } = getCartSession();
    if (next) navigation.setParams({ id: next });
  };
  useEffect(() => {
    if (isGone && isMember) settle().catch(reportError);
  }, [isGone, isMember]);

  // Not a guest's: that of the member who was signed in until now.
  const isMembersCart = isGone && !isMember && own?.id !== id;
  useEffect(() => {
    if (isMembersCart && questions.isOpen) questions.close();
  }, [isMembersCart]);

  const header = <HeaderNavigation text={i18n.t('buttons.cart')} onPressBack={goBack} />;
  const page = [styles.page, { paddingTop: top }];

  if (isMembersCart) return <SignInOffer />;
  if (!id || (isGone && !isMember) || cart?.brands.length === 0) {
    return (
      <View style={page}>
        {header}
        <EmptyCart onPress={goBack} />
      </View>
    );
  }

  const pay = (mode: PaymentMode, cart: Cart) => {
    haptics.confirm();
    const isByQr = mode === 'qr_code' && Number(cart.selected_qr_price) > 0;
    if (cart.selected_price !== 0) payNow(isByQr ? 'qr_code' : 'regular', cart);
  };

  const readCart = async () => {
    const { data, error } = await refetch();
    return isReselectAddons(error) ? undefined : data?.data.attributes;
  };

  const retry = async () => {
    if (isGone && isMember) await settle();
    refetch();
  };

  // What is being ordered doesn't change any more.
  const isPending = isPaying || edits.isPending || answers.isBusy || isCouponChanging || (isFetching && Boolean(cart));

  const content = (cart: Cart) => {
    const press = (mode: PaymentMode) => {
      if (linesWithoutBranch(cart).length === 0) return pay(mode, cart);
      haptics.confirm();
      questions.show({ step: 'branches', mode });
    };
    return (
      <>
        <FlatList
          data={cart.brands}
          keyExtractor={(brand) => brand.id}
          renderItem={({ item }) => (
            <CartBrandCard
              brand={item}
              isTemporary={cart.temporary}
              isPending={isPending}
              edits={edits}
              onShow={questions.show}
            />
          )}
          refreshControl={refreshControl}
          style={styles.list}
          contentContainerStyle={styles.listContent}
        />
        {cart.selected_price !== 0 && (
          <View style={[styles.footer, { paddingBottom: bottom + 10 }]}>
            <CartFooter cart={cart} canPay={linesToPay(cart).length > 0} isPending={isPending} onPay={press} />
            <CartAgreement />
          </View>
        )}
        <PaymentFailedDialog
          visible={status === 'failed'}
          mode={payment_method}
          backText={i18n.t('buttons.back_to_cart')}
          isLoading={isPaying}
          onTryAgain={() => {
            payNow('regular', cart);
            forgetFailure();
          }}
          onClose={forgetFailure}
        />
        <PostHogScreenShot properties={{ screen_name: 'cart', screen_type: 'cart', cart_id: id }} />
        <RequestPermissionLocationModal />
      </>
    );
  };

  return (
    <View style={page}>
      {header}
      <WhenLoaded query={cartQuery} onRetry={retry}>
        {({ data }) => content(data.attributes)}
      </WhenLoaded>
      <CartSheet
        cartId={id}
        cart={cart}
        visible={questions.isOpen}
        dialog={questions.dialog}
        work={answers}
        onShow={questions.show}
        onClose={questions.close}
        readCart={readCart}
        onContinue={pay}
      />
    </View>
  );
};

const { fillPrimary, fillLight } = LightTheme.colors;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fillPrimary },
  list: { flex: 1 },
  listContent: { paddingBottom: 16 },
  footer: {
    gap: 8,
    paddingTop: 10,
    paddingHorizontal: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: fillLight,
    boxShadow: '0px -1px 12px rgba(39, 40, 41, 0.12)',
  },
});
