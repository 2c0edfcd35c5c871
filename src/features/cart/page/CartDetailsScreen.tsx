import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isReselectAddons } from '@/api/cart/isReselectAddons';
import { markOutcomeShown } from '@/api/orders/ownPayments';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { goBack } from '@/base/routes/navigation';
import type { CartStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PaymentFailedModal } from '@/catalogue/payment/PaymentFailedModal';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { haptics } from '@/elements/haptics';
import { Loader } from '@/elements/Loader';
import { PlainList } from '@/elements/lists/PlainList';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { continueAsGuest, ExpiredSessionGate } from '@/entries/members/ExpiredSessionGate';
import { SignInOffer } from '@/entries/members/SignInOffer';
import { useTrackCartView } from '@/events/cartEvents';
import { reportError } from '@/platform/errorReports/reportError';
import { useCartPayNow } from '../payment/useCartPayNow';
import { CartAgreement } from './CartAgreement';
import { CartBrandCard } from './CartBrandCard';
import { CartFooter } from './CartFooter';
import { CartSheet } from './CartSheet';
import { EmptyCart } from './EmptyCart';
import { type Cart, cartPriceOf, linesToPay, linesWithoutBranch, waysToPay } from './linesToPay';
import { useCartDialog } from './useCartDialog';
import { useCartEdits } from './useCartEdits';
import { useShownCart } from './useShownCart';

/** The cart: its packages can be changed, selected and paid. */
export const CartDetailsScreen = ({ route, navigation }: NativeStackScreenProps<CartStackParams, 'details'>) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const shown = useShownCart(route.params?.id, (next) => navigation.setParams({ id: next }));
  const { id, cart, view, failed } = shown;
  const { data: response, dataUpdatedAt, error, isFetching, refetch } = shown.query;
  const edits = useCartEdits(id);
  const sheetWork = useOneAtATime();
  useTrackCartView({ response });
  useOneSignalPageValueTrigger('cart');

  const forgetFailure = () => failed && markOutcomeShown(failed.slug).catch(reportError);
  const refreshControl = usePullToRefresh(refetch);
  const sheet = useCartDialog(isReselectAddons(error));
  const { pay, isPaying } = useCartPayNow({
    cart_id: id,
    readAt: dataUpdatedAt,
    onOpenRemovedProductOptionsModal: sheet.showRemovedAddons,
  });

  const close = useEffectEvent(sheet.close);
  useEffect(() => {
    if (view === 'waiting') close();
  }, [view]);

  /** A coupon change may still be running after the wallet was closed. */
  const isCouponChanging = useIsMutating({ mutationKey: ['cart', cart?.slug] }) > 0;
  const isChanging = edits.isPending || sheetWork.isBusy || isCouponChanging || view === 'searching';
  const isPending = isPaying || isChanging || (isFetching && Boolean(cart));

  const header = <HeaderNavigation text={i18n.t('buttons.cart')} onPressBack={goBack} />;
  const page = [styles.page, { paddingTop: top }];

  if (view === 'waiting') return <SignInOffer onGiveUp={continueAsGuest} />;
  if (view === 'empty') {
    const empty = (
      <View style={page}>
        {header}
        <EmptyCart onPress={goBack} />
      </View>
    );
    // Without an `id`, this may be a member whose session has expired: they are asked to sign in first.
    return id ? empty : <ExpiredSessionGate>{empty}</ExpiredSessionGate>;
  }
  if (view === 'paid' || view === 'notLoaded' || (view === 'searching' && !cart)) {
    return (
      <View style={page}>
        {header}
        {view === 'notLoaded' ? (
          <NotLoaded onRetry={shown.findOwnCart} />
        ) : (
          <Loader size="large" style={styles.loader} />
        )}
      </View>
    );
  }

  const continuePayment = (mode: PaymentMode, cart: Cart, sum = cartPriceOf(cart, mode)) => {
    haptics.confirm();
    if (cart.selected_price !== 0) pay(waysToPay(cart).includes(mode) ? mode : 'regular', cart, sum);
  };

  const readCart = async () => {
    const { data, error } = await refetch();
    return isReselectAddons(error) ? undefined : data?.data.attributes;
  };

  const content = (cart: Cart) => {
    const press = (mode: PaymentMode) => {
      if (linesWithoutBranch(cart).length === 0) return continuePayment(mode, cart);
      haptics.confirm();
      sheet.show({ step: 'branches', mode, sum: cartPriceOf(cart, mode) });
    };
    const hasFooter = cart.selected_price !== 0;
    return (
      // No changes while the order is being created.
      <View style={styles.content} pointerEvents={isPaying ? 'none' : 'auto'}>
        <PlainList
          data={cart.brands}
          keyExtractor={(brand) => brand.id}
          renderItem={({ item }) => (
            <CartBrandCard
              brand={item}
              isTemporary={cart.temporary}
              isPending={isPending}
              edits={edits}
              onShow={sheet.show}
            />
          )}
          refreshControl={refreshControl}
          style={styles.content}
          contentContainerStyle={{ paddingBottom: hasFooter ? 16 : bottom + 16 }}
        />
        {hasFooter && (
          <View style={[styles.footer, { paddingBottom: bottom + 10 }]}>
            <CartFooter cart={cart} canPay={linesToPay(cart).length > 0} isPending={isPending} onPay={press} />
            <CartAgreement />
          </View>
        )}
        <PaymentFailedModal
          visible={failed !== undefined}
          mode={failed?.mode}
          backText={i18n.t('buttons.back_to_cart')}
          isLoading={isPaying}
          onTryAgain={() => {
            pay('regular', cart, failed?.sum);
            forgetFailure();
          }}
          onClose={forgetFailure}
        />
        <PostHogScreenShot properties={{ screen_name: 'cart', screen_type: 'cart', cart_id: id }} />
        <RequestPermissionLocationModal />
      </View>
    );
  };

  return (
    <View style={page}>
      {header}
      <WhenLoaded query={shown.query}>{({ data }) => content(data.attributes)}</WhenLoaded>
      <CartSheet
        cartId={id}
        cart={cart}
        visible={sheet.isOpen}
        dialog={sheet.dialog}
        work={sheetWork}
        onShow={sheet.show}
        onClose={sheet.close}
        readCart={readCart}
        onContinue={continuePayment}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  content: { flex: 1 },
  loader: { flex: 1, justifyContent: 'center' },
  footer: {
    gap: 8,
    paddingTop: 10,
    paddingHorizontal: 14,
    ...roundTop(12),
    backgroundColor: colors.fillLight,
    boxShadow: '0px -1px 12px rgba(39, 40, 41, 0.12)',
  },
});
