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
  /** When the page has read the cart. */
  readAt: number;
  /** Withdrawn add-ons have to be chosen again before the cart can be paid. */
  onOpenRemovedProductOptionsModal: (mode: PaymentMode) => void;
};

/** From the cart's own page to the payment of what is in it. */
export const useCartPayNow = ({ cart_id, readAt, onOpenRemovedProductOptionsModal }: Input) => {
  const { key } = useRoute();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();

  const offerSignIn = async () => {
    const { data } = await apiClient.get('/api/v3/carts/:id', { params: { id: cart_id }, queries: guestParams() });
    // After signing in a guest comes back to this page; a cart that an agent made keeps to itself.
    const cart_route_key = data.attributes.temporary ? undefined : key;
    visit.runWhenInFront(() => openRoute('sign_in_modal', { tab: 'sign_in', cart_route_key }));
  };

  /** `sum` is what the person has seen. */
  const pay = (mode: PaymentMode, cart: Cart, sum: number | undefined) => {
    const order = async () => {
      preloadRoute('payment');
      const purpose = { cart: cart_id, content: contentOf(cart) };
      const id = await beginPayment({ purpose, mode, sum, readAt }, visit);
      if (id) visit.runWhenInFront(() => openRoute('payment', { screen: 'details', params: { id } }));
    };
    const fail = (error: unknown) => {
      // The cart of a member who was here until now: the page waits for them.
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
