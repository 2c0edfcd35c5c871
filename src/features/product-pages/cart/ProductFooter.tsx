import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setLineDetails } from '@/api/cart/addToCart';
import { apiClient } from '@/api/client/apiClient';
import { formatFailure } from '@/api/client/formatFailure';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { relatedProductsQuery, useProductCartBranches } from '@/api/packages/addToCartQueries';
import { queryClient } from '@/api/queryClient';
import { retryAsGuest } from '@/api/session/guestParams';
import { openRoute } from '@/base/routes/navigation';
import { addPackage, openCart } from '@/catalogue/cart/addPackage';
import { haptics } from '@/elements/haptics';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { type Toasts, useToast } from '@/elements/toast/useToast';
import { useVisit } from '@/elements/visit/VisitProvider';
import { CallToAction } from './CallToAction';
import { createCartFlow, SHEET_CLOSES_MS } from './createCartFlow';
import type { CallsToAction } from './layoutOf';
import { ProductCartModal } from './ProductCartModal';

/** Without the space for the system's own bar. */
const CTA_CONTAINER_HEIGHT = 70;

type ProductFooterProps = CallsToAction & {
  packageId: number;
  brandId?: number;
  /** The package has add-ons to choose from. */
  hasOptions: boolean;
  isSurgery: boolean;
  onPressTalkToAdmin: () => void;
  /** Reports a press on a call to action, with the payment mode that it leads to. */
  handlePressAddToCartCta: (payment: PaymentMode) => void;
  footerVariant?: 'dark';
};

const createFlow = (
  { packageId: own, hasOptions }: ProductFooterProps,
  onPage: (act: () => void) => void,
  toast: Toasts,
) =>
  createCartFlow({
    hasOptions,
    findBranches: async () => {
      const queryFn = () => apiClient.get('/api/v3/packages/:id/locations', { params: { id: own } });
      const { data } = await retryAsGuest(() =>
        queryClient.fetchQuery({ queryKey: ['package_branches', own], queryFn }),
      );
      return data?.map(({ id }) => Number(id)) ?? [];
    },
    add: async ({ packageId = own, branchId, selection }) => {
      const cart = await addPackage({ packageId, branchId, selected_package_addon_ids: selection });
      return cart.data.attributes.slug;
    },
    setBranch: (cartId, branchId) => setLineDetails(cartId, { packageId: own, branchId }),
    hasRelated: async (cart_url, location_id) => {
      const { data } = await queryClient.fetchQuery(relatedProductsQuery(own, cart_url, location_id));
      return Boolean(data?.length);
    },
    showAdded: () => onPage(() => toast.show('', { type: 'add_to_cart' })),
    onFailure: (error) => {
      haptics.error();
      const words = formatFailure(error);
      if (words) onPage(() => toast.show(words, { type: 'danger' }));
    },
    openCart: (cartId) => onPage(() => openCart(cartId)),
  });

/** The bar at the bottom of a package's page. Its `key` has to change with the package. */
export const ProductFooter = (props: ProductFooterProps) => {
  const { packageId, brandId, hasOptions, isSurgery, footerVariant, onPressTalkToAdmin } = props;
  const { bottom } = useSafeAreaInsets();
  const toast = useToast();
  const visit = useVisit();
  // In a full-screen gallery: it closes first, as toasts and new pages belong to the page below.
  const closeGallery = visit === visit.page ? undefined : () => visit.close();

  const onPage = (act: () => void) => {
    closeGallery?.();
    visit.page.runWhenInFront(act);
  };
  const flow = visit.getOrCreate(`cart ${packageId} ${hasOptions}`, () => createFlow(props, onPage, toast));
  const state = useSyncExternalStore(flow.subscribe, flow.get);
  // While another page covers a gallery, its bar is unmounted. The flow must outlast that.
  useEffect(
    () => () => {
      if (visit.signal.aborted || visit.isInFront()) flow.close();
    },
    [flow, visit],
  );
  // Loads the branches before the sheet needs them.
  useProductCartBranches(packageId, !hasOptions);

  const leaveTo = (act: () => void) => {
    closeGallery?.();
    setTimeout(act, closeGallery ? SHEET_CLOSES_MS : 0);
  };

  const begin = (payment: PaymentMode) => flow.begin(() => props.handlePressAddToCartCta(payment));

  const pressPrimary = () => {
    haptics.buttonPress();
    if (!props.isPrimaryCtaChat) return begin('regular');
    leaveTo(onPressTalkToAdmin);
    props.handlePressAddToCartCta('regular');
  };

  const pressSecondary = () => {
    haptics.buttonPress();
    if (props.isSecondaryCtaQrPayment) begin('qr_code');
    else leaveTo(onPressTalkToAdmin);
  };

  const isDark = footerVariant === 'dark';
  const background = isDark ? colors.borderPrimary : isSurgery ? colors.fillNavy : colors.fillLight;

  return (
    <>
      <View
        style={[
          styles.bar,
          { height: bottom + CTA_CONTAINER_HEIGHT, paddingBottom: bottom + 10, backgroundColor: background },
          !isSurgery && styles.rounded,
        ]}
      >
        <CallToAction
          {...props}
          isDark={isDark || isSurgery}
          isBusy={state.work !== 'none'}
          onPressPrimary={pressPrimary}
          onPressSecondary={pressSecondary}
          onPressTalkToAdmin={() => leaveTo(onPressTalkToAdmin)}
          onPressBrand={() => {
            haptics.softTap();
            if (brandId) leaveTo(() => openRoute('brand', { screen: 'details', params: { id: brandId } }));
          }}
        />
      </View>
      <ProductCartModal
        packageId={packageId}
        flow={flow}
        state={state}
        onPressSimilarProduct={() => {
          flow.close();
          closeGallery?.();
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 12,
    paddingHorizontal: 12,
    boxShadow: '0px 1px 12px rgba(39, 40, 41, 0.12)',
  },
  rounded: roundTop(12),
});
