import { useRoute } from '@react-navigation/native';
import { isCartGone } from '@/api/cart/isCartGone';
import { isReselectAddons } from '@/api/cart/isReselectAddons';
import { invalidateCart } from '@/api/cart/storeEditedCart';
import { apiClient } from '@/api/client/apiClient';
import { isAlreadyExplained } from '@/api/client/writeOnce';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { getAuthSession } from '@/api/session/authSession';
import { guestParams, retryAsGuest } from '@/api/session/guestParams';
import { openRoute } from '@/base/routes/navigation';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { i18n } from '@/base/texts/i18n';
import { beginPayment } from '@/catalogue/payment/beginPayment';
import { haptics } from '@/elements/haptics';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { isAbortError, reportError } from '@/platform/errorReports/reportError';
import { type Cart, contentOf } from '../page/linesToPay';

type Input = {
  cart_id: string;
  /** When the cart was loaded. */
  readAt: number;
  /** Called when withdrawn add-ons must be replaced before the cart can be paid. */
  onOpenRemovedProductOptionsModal: (mode: PaymentMode) => void;
};

/** Orders the selected packages of the cart and opens the payment page. Guests are asked to sign in first. */
export const useCartPayNow = ({ cart_id, readAt, onOpenRemovedProductOptionsModal }: Input) => {
  const { key } = useRoute();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();

  const offerSignIn = async () => {
    const { data } = await apiClient.get('/api/v3/carts/:id', { params: { id: cart_id }, queries: guestParams() });
    // After the sign-in the member's cart opens here. A cart that an agent made isn't merged into it, and stays open.
    const cart_route_key = data.attributes.temporary ? undefined : key;
    visit.runWhenInFront(() => openRoute('sign_in_modal', { tab: 'sign_in', cart_route_key }));
  };

  /** `sum` is the amount that the user has seen. */
  const pay = (mode: PaymentMode, cart: Cart, sum: number | undefined) => {
    const order = async () => {
      preloadRoute('payment');
      const purpose = { cart: cart_id, content: contentOf(cart) };
      const id = await beginPayment({ purpose, mode, sum, readAt }, visit);
      if (id) visit.runWhenInFront(() => openRoute('payment', { screen: 'details', params: { id } }));
    };
    const fail = (error: unknown) => {
      // The member's session has just expired: once the cart is refetched, the page offers to sign in again.
      if (isCartGone(error)) return invalidateCart();
      if (isAlreadyExplained(error) || isAbortError(error)) return;
      haptics.error();
      reportError(error);
      visit.runWhenInFront(() => {
        if (isReselectAddons(error)) return onOpenRemovedProductOptionsModal(mode);
        showAlert(i18n.t('texts.error'), i18n.t('texts.unable_to_create_order'));
        invalidateCart();
      });
    };
    return run(async () => {
      if (!visit.isInFront()) return;
      await retryAsGuest(() => (getAuthSession().isAuthorized ? order() : offerSignIn())).catch(fail);
    });
  };

  return { pay, isPaying: isBusy };
};
