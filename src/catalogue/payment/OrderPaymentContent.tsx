import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { heavyShadow } from '@/elements/heavyShadow';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useLastDefined } from '@/elements/windows/useLastDefined';
import { isProfileComplete } from './isProfileComplete';
import { PaymentHeaderInfo } from './PaymentHeaderInfo';
import { PaymentObtainInformationForm } from './PaymentObtainInformationForm';
import { PaymentWebViewContainer } from './PaymentWebViewContainer';
import type { OrderPayment } from './useOrderPayment';

/** Asks for missing personal data first, then shows the gateway's payment page. */
export const OrderPaymentContent = ({ payment }: { payment: OrderPayment }) => {
  const { profile, order, isWaiting, retry } = payment;
  const { bottom } = useSafeAreaInsets();
  // Keep the gateway's page as it is while a user whose session has expired signs in again.
  const lastProfile = useLastDefined(profile.data);
  const lastOrder = useLastDefined(order.data);

  return (
    <WhenLoaded query={{ ...profile, data: lastProfile }} onRetry={retry}>
      {(person) => (
        <WhenLoaded query={{ ...order, data: lastOrder }} onRetry={retry}>
          {({ data: { attributes } }) =>
            isProfileComplete(person) ? (
              <>
                <PaymentHeaderInfo amount={attributes.amount} />
                <View style={[styles.card, { marginBottom: bottom + 10 }]}>
                  <PaymentWebViewContainer key={attributes.slug} order={attributes} onRetry={order.refetch} />
                  {isWaiting && (
                    <Loader size="large" color={colors.fillLight} style={[StyleSheet.absoluteFill, styles.veil]} />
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

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 12, y: 1 }),
  },
  veil: { justifyContent: 'center', borderRadius: 12, backgroundColor: colors.glassDark },
});
