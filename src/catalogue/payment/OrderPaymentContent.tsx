import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { markTold } from '@/api/orders/ownPayments';
import type { OrderResponse } from '@/api/orders/schemas';
import { Loader } from '@/elements/Loader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { LightTheme } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { reportError } from '@/platform/errorReports/reportError';
import { isProfileComplete } from './isProfileComplete';
import { PaymentHeaderInfo } from './PaymentHeaderInfo';
import { PaymentObtainInformationForm } from './PaymentObtainInformationForm';
import { PaymentWebViewContainer } from './PaymentWebViewContainer';
import type { OrderPayment } from './useOrderPayment';

type GatewayProps = { order: OrderResponse['data']['attributes']; onRetry: () => unknown };

/**
 * The gateway's page as it was first named: its address may be signed anew for each answer, and nobody could pay on a page
 * that keeps loading.
 */
const Gateway = ({ order: { slug, payment_link = '', payment_system = '' }, onRetry }: GatewayProps) => {
  const [first, setFirst] = useState(payment_link);
  if (!first && payment_link) setFirst(payment_link);
  // Without a page nobody can pay this order: the next press makes another one.
  useEffect(() => {
    if (!first) markTold(slug).catch(reportError);
  }, [first, slug]);
  return first ? <PaymentWebViewContainer url={first} system={payment_system} /> : <NotLoaded onRetry={onRetry} />;
};

/** What clinics need to know of the person, then the gateway's own page. */
export const OrderPaymentContent = ({ payment }: { payment: OrderPayment }) => {
  const { profile, order, isWaiting, retry } = payment;
  const { bottom } = useSafeAreaInsets();

  return (
    <WhenLoaded query={profile} onRetry={retry}>
      {(person) => (
        <WhenLoaded query={order} onRetry={retry}>
          {({ data: { attributes } }) =>
            isProfileComplete(person) ? (
              <>
                <PaymentHeaderInfo amount={attributes.amount} />
                <View style={[styles.card, { marginBottom: bottom + 10 }]}>
                  <Gateway key={attributes.slug} order={attributes} onRetry={order.refetch} />
                  {isWaiting && (
                    <Loader size="large" color={fillLight} style={[StyleSheet.absoluteFill, styles.veil]} />
                  )}
                </View>
              </>
            ) : (
              <PaymentObtainInformationForm profile={person} onSaved={profile.refetch} />
            )
          }
        </WhenLoaded>
      )}
    </WhenLoaded>
  );
};

const { fillLight, shadowHeavy, glassDark } = LightTheme.colors;

const styles = StyleSheet.create({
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
