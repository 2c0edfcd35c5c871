import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Logo } from '@/elements/pictures/Logo';
import { Text } from '@/elements/Text';
import { Price } from '../Price';

/** The amount to pay, and a note that the payment is secure. */
export const PaymentHeaderInfo = ({ amount }: { amount: number | undefined }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.info}>
      {amount !== 0 ? (
        <Price price={amount} priceSize="xxxl" currencySize="base" minPrecision={2} />
      ) : (
        <Text text={i18n.t('texts.free')} size="xxxl" textAlign="center" />
      )}
      <View style={styles.secure}>
        <Logo />
        <Text text={`· ${i18n.t('texts.secure_payment')}`} size="sm" variant="tertiary" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  info: { alignItems: 'center', paddingTop: 8, paddingBottom: 16 },
  secure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
