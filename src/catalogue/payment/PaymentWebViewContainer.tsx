import { useEffect, useState } from 'react';
import { gatewayPageOf } from '@/api/orders/gatewayPageOf';
import { orderStateOf } from '@/api/orders/orderState';
import { markPaymentTried } from '@/api/orders/ownPayments';
import { isPaymentMode, PAYMENT_MODES } from '@/api/orders/paymentModes';
import type { OrderResponse } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { WebPage } from '@/elements/WebPage';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';

/** Fits the gateway's page to the phone's width and disables zooming. */
const FIT_PHONE = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
  document.head.appendChild(viewport);
`;

/** How long to wait until the order names its payment page, or turns out to be free. */
const PAGE_TIMEOUT_MS = 10_000;

type Props = { order: OrderResponse['data']['attributes']; onRetry: () => unknown };

/**
 * The payment gateway's page. It keeps its first URL: each response may contain a newly signed one, and the page would
 * reload while the user pays. Only the order says whether it was paid.
 */
export const PaymentWebViewContainer = ({ order, onRetry }: Props) => {
  const { i18n } = useI18n();
  const { slug, status, payment_mode: mode } = order;
  const link = gatewayPageOf(order);
  const [url, setUrl] = useState(link);
  if (!url && link) setUrl(link);
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLate, PAGE_TIMEOUT_MS, true);
    return () => clearTimeout(timer);
  }, []);

  /** The QR code was shown, or the card form was left: the order may be paid at any moment, mostly in another app. */
  const [canBePaid, setCanBePaid] = useState(false);
  useEffect(() => {
    if (!canBePaid) return;
    const note = () => markPaymentTried(slug).catch(reportError);
    note();
    const stop = onAppStateChange(note);
    return () => {
      stop();
      note();
    };
  }, [canBePaid, slug]);

  // A free order has no payment page.
  if (!url && orderStateOf(status) === 'paid') return null;
  return (
    <WhenLoaded query={{ data: url, isError: isLate, refetch: onRetry }}>
      {(page) => (
        <WebPage
          isPrivate
          goesAnywhere
          url={page}
          title={i18n.t('texts.secure_payment')}
          injectedScript={FIT_PHONE}
          onLoad={() => isPaymentMode(mode) && PAYMENT_MODES[mode].isPaidElsewhere && setCanBePaid(true)}
          onLeaveFirstPage={() => setCanBePaid(true)}
          style={{ flex: 1, borderRadius: 12, overflow: 'hidden' }}
        />
      )}
    </WhenLoaded>
  );
};
