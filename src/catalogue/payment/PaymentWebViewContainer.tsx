import { useEffect, useState } from 'react';
import { orderStateOf } from '@/api/orders/orderState';
import { markTold } from '@/api/orders/ownPayments';
import type { OrderResponse } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { WebPage } from '@/elements/WebPage';
import { reportError } from '@/platform/errorReports/reportError';

const GATEWAYS = ['two_c_two_p', 'beam'];

/** Makes the gateway's page as wide as the phone, and keeps it so. */
const FIT_PHONE = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
  document.head.appendChild(viewport);
`;

type Props = { order: OrderResponse['data']['attributes']; onRetry: () => unknown };

/**
 * The payment gateway's own page, as it was first named: its address may be signed anew for each answer, and nobody could
 * pay on a page that keeps loading. What comes of the payment only the order tells.
 */
export const PaymentWebViewContainer = ({ order, onRetry }: Props) => {
  const { i18n } = useI18n();
  const { slug, status, payment_link, payment_system = '' } = order;
  const link = GATEWAYS.includes(payment_system) ? payment_link : undefined;
  const [url, setUrl] = useState(link);
  if (!url && link) setUrl(link);
  /** What costs nothing has no page either, and needs none. */
  const isStuck = !url && orderStateOf(status) !== 'paid';
  // Without a page nobody can pay this order: the next press makes another one.
  useEffect(() => {
    if (isStuck) markTold(slug).catch(reportError);
  }, [isStuck, slug]);
  if (!url) return isStuck && <NotLoaded onRetry={onRetry} />;
  return (
    <WebPage
      isPrivate
      goesAnywhere
      url={url}
      title={i18n.t('texts.secure_payment')}
      injectedScript={FIT_PHONE}
      style={{ flex: 1, borderRadius: 12, overflow: 'hidden' }}
    />
  );
};
