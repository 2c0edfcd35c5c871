import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isCartGone } from '@/api/cart/isCartGone';
import { isReselectAddons } from '@/api/cart/isReselectAddons';
import { settleCart } from '@/api/cart/settleCart';
import { useCart } from '@/api/cart/useCart';
import type { PaymentMode } from '@/api/orders/orderState';
import { getAuthSession, useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { useUserLocation } from '@/api/session/geolocation';
import { useOneSignalPageValueTrigger } from '@/app/analytics/pageTriggers';
import {
  useAppsFlyerViewCart,
  usePostHogCartScreen,
  useTikTokViewCart,
  useViewCartEvent,
} from '@/app/events/cartEvents';
import { goBack } from '@/app/routes/moves';
import type { CartStackParams } from '@/app/routes/params';
import { useI18n } from '@/app/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { haptics } from '@/elements/haptics';
import { Loader } from '@/elements/Loader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { LightTheme } from '@/elements/theme';
import { refreshControl } from '@/platform/refresh/refreshControl';
import '@/catalogue/texts';
import { PaymentFailedModal, type PaymentFailedModalRef } from '../payment/PaymentFailedModal';
import { useCartPayNow } from '../payment/useCartPayNow';
import { CartAgreement } from './CartAgreement';
import { CartBrandCard } from './CartBrandCard';
import type { CartDialog } from './CartDialog';
import { CartFooter } from './CartFooter';
import { CartSheet } from './CartSheet';
import { EmptyCart } from './EmptyCart';
import { useCartEdits } from './useCartEdits';

/** The cart that the route names. */
const useShownCart = (id: string) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: person } = useAuthSession();
  const { data: device } = useDeviceSession();
  return useCart({
    params: { id },
    queries: { user_location, device_id: person?.isAuthorized ? undefined : device?.id },
    queryOptions: { enabled: Boolean(id && isFetched && person && device) },
  });
};

/** Where a purchase is made ready and paid. */
export const CartDetailsScreen = ({ route, navigation }: NativeStackScreenProps<CartStackParams, 'details'>) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const { id = '', status } = route.params ?? {};
  const { data: response, error, isSuccess, isFetching, refetch } = useShownCart(id);
  const edits = useCartEdits(id);
  useViewCartEvent({ response });
  usePostHogCartScreen({ response });
  useTikTokViewCart({ response });
  useAppsFlyerViewCart({ response });
  useOneSignalPageValueTrigger('cart');

  const [dialog, setDialog] = useState<CartDialog>({ step: 'removed' });
  const [isDialogOpen, setDialogOpen] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  /** Only the first questions after a press on a pay button may end in a payment. */
  const heldUp = useRef<PaymentMode | undefined>(undefined);
  const failedDialog = useRef<PaymentFailedModalRef>(null);

  const show = (next: CartDialog) => {
    setDialog(next);
    setDialogOpen(true);
  };
  const closeDialog = () => setDialogOpen(false);

  const { onPress: payNow, isLoading: isPaying } = useCartPayNow({
    cart_id: id,
    onOpenRemovedProductOptionsModal: () => show({ step: 'removed' }),
  });

  const needsAddons = isReselectAddons(error);
  useEffect(() => {
    if (!needsAddons) return;
    heldUp.current = undefined;
    show({ step: 'removed' });
  }, [needsAddons]);

  const cart = response?.data.attributes;
  const isFailed = status === 'failed' && isSuccess && Boolean(cart?.brands.length);
  useEffect(() => {
    if (isFailed) failedDialog.current?.open();
  }, [isFailed]);

  const header = <HeaderNavigation text={i18n.t('buttons.cart')} onPressBack={goBack} />;
  const page = [styles.page, { paddingTop: top }];

  if (!id || (cart && cart.brands.length === 0)) {
    return (
      <View style={page}>
        {header}
        <EmptyCart onPress={goBack} />
      </View>
    );
  }

  const bought = (cart?.brands ?? [])
    .flatMap(({ packages }) => packages)
    .filter(({ attributes }) => attributes.selected && attributes.visible);
  const withoutBranch = bought.filter(({ attributes }) => !attributes.selected_location);

  const pay = (mode: PaymentMode) => {
    haptics.confirm();
    heldUp.current = mode;
    payNow(mode === 'qr_code' && Number(cart?.selected_qr_price) > 0 ? 'qr_code' : 'regular');
  };

  const press = (mode: PaymentMode) => {
    if (withoutBranch.length === 0) return pay(mode);
    haptics.confirm();
    show({ step: 'branches', mode });
  };

  const continuePayment = (mode = heldUp.current) => {
    heldUp.current = undefined;
    if (mode) pay(mode);
  };

  const forgetFailure = () => navigation.setParams({ status: undefined });

  const refresh = async () => {
    setRefreshing(true);
    forgetFailure();
    await refetch();
    setRefreshing(false);
  };

  /** What a guest chose may not have followed them into their account yet. */
  const retry = async () => {
    if (getAuthSession().isAuthorized && isCartGone(error)) await settleCart();
    refetch();
  };

  const isPending = edits.isPending || (isFetching && Boolean(cart));

  const content = () => {
    if (!cart) {
      return error ? (
        <NoContentPlaceholder variant="transparent" onPress={retry} />
      ) : (
        <Loader size="large" style={styles.loader} />
      );
    }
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
              onShow={show}
            />
          )}
          refreshControl={refreshControl({ refreshing: isRefreshing, onRefresh: refresh })}
          style={styles.list}
          contentContainerStyle={styles.listContent}
        />
        {cart.selected_price > 0 && (
          <View style={[styles.footer, { paddingBottom: bottom + 10 }]}>
            <CartFooter
              cart={cart}
              canPay={bought.length > 0}
              isPending={isPending}
              isPaying={isPaying}
              onPay={press}
            />
            <CartAgreement />
          </View>
        )}
        <PaymentFailedModal ref={failedDialog} cartId={id} onDismiss={forgetFailure} />
        <PostHogScreenShot properties={{ screen_name: 'cart', screen_type: 'cart', cart_id: id }} />
        <RequestPermissionLocationModal />
      </>
    );
  };

  return (
    <View style={page}>
      {header}
      {content()}
      <CartSheet
        cartId={id}
        isOpen={isDialogOpen}
        dialog={dialog}
        withoutBranch={withoutBranch}
        onShow={show}
        onClose={closeDialog}
        readCart={refetch}
        onContinue={continuePayment}
      />
    </View>
  );
};

const { fillPrimary, fillLight } = LightTheme.colors;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fillPrimary },
  loader: { flex: 1, justifyContent: 'center' },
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
