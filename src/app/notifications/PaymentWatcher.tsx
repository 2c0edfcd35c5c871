import { useEffect, useEffectEvent } from 'react';
import { orderStateOf } from '@/api/orders/orderState';
import { isPageAboutPayment, markOutcomeShown, useOwnPayments } from '@/api/orders/ownPayments';
import type { Payment } from '@/api/orders/payments';
import type { OrderResponse } from '@/api/orders/schemas';
import { useOrder } from '@/api/orders/useOrder';
import { navigationRef, pushRoute } from '@/base/routes/navigation';
import { i18n } from '@/base/texts/i18n';
import { formatMoney } from '@/catalogue/useCurrencyLabel';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';

/**
 * Shows a paid bill to the cashier: at once over another bill's page, which the user can then go back to, otherwise after an
 * alert.
 */
const showPaidBill = ({ slug, sum }: Payment) => {
  const show = () => {
    const page = navigationRef.getCurrentRoute()?.params as { id?: string } | undefined;
    // The payment's own page notices by itself that it is paid.
    if (!isPageAboutPayment(page?.id, slug)) pushRoute('offline_payment', { screen: 'details', params: { id: slug } });
    markOutcomeShown(slug).catch(reportError);
  };
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'offline_payment') return show();
  showAlert(i18n.t('texts.successful_payment'), formatMoney(sum, i18n.locale), [
    { text: i18n.t('buttons.see_payment'), onPress: show },
  ]);
};

const announcePayment = async (payment: Payment, order: OrderResponse) => {
  if (payment.purpose.bill) return showPaidBill(payment);
  const { leavePaidOrder } = await import('@/features/cart/payment/leavePaidOrder');
  return leavePaidOrder(payment.slug, order);
};

const MIN_POLL_INTERVAL_MS = 3000;

/** Polls an order until it is paid. The older the payment, the longer the interval, as old ones are rarely paid. */
const PaymentPoller = ({ payment }: { payment: Payment }) => {
  const { data } = useOrder(payment.slug, {
    refetchInterval: ({ state }) =>
      orderStateOf(state.data?.data.attributes.status) !== 'paid' &&
      Math.max(MIN_POLL_INTERVAL_MS, (Date.now() - Math.max(payment.since, payment.triedAt)) / 100),
    refetchIntervalInBackground: true,
  });
  const isPaid = orderStateOf(data?.data.attributes.status) === 'paid';
  const announce = useEffectEvent(() => {
    if (data) announcePayment(payment, data).catch(reportError);
  });
  useEffect(() => {
    if (isPaid) announce();
  }, [isPaid]);
  return null;
};

/**
 * Tells the user that a payment went through, on whatever page they are. Banks take their time: the app, the payment's page or
 * the session may have ended since.
 */
export const PaymentWatcher = () =>
  useOwnPayments()
    .filter(({ state, isTold }) => state !== 'paid' || !isTold)
    .map((payment) => <PaymentPoller key={payment.slug} payment={payment} />);
