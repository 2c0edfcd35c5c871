import { StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { useFormatMoney } from '@/catalogue/useCurrencyLabel';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';

type Props = {
  branch: string | undefined;
  amount: number | undefined;
  saved: number;
  /** In the marketplace's own format. */
  paidAt: string | undefined;
  onPressOrder: () => void;
  onPressHome: () => void;
};

const Fact = ({ label, value }: { label: string; value: string | undefined }) => (
  <View style={styles.fact}>
    <Text text={label} size="sm" variant="secondary" />
    <Text text={value || UNKNOWN} weight="medium" />
  </View>
);

/** The confirmation of a payment, which the user shows to the cashier. */
export const PaidBill = ({ branch, amount, saved, paidAt, onPressOrder, onPressHome }: Props) => {
  const { i18n } = useI18n();
  const money = useFormatMoney();
  const padding = useBottomPadding();
  const sentences = [
    saved > 0 && i18n.t('texts.you_saved_extra_by_paying', { number: money(saved) }),
    i18n.t('texts.show_to_cashier', { branch: branch || UNKNOWN }),
  ];
  return (
    <ScrollView contentContainerStyle={[styles.page, padding]}>
      <CircleIcon name="checkmark" variant="success" buttonSize={62} iconSize={37} iconVariant="light" />
      <Text text={i18n.t('texts.successful_payment')} size="lg" variant="secondary" role="heading" />
      {amount !== 0 && <Price price={amount} priceSize="2xxl" inlinePriceCurrency />}
      <Text text={sentences.filter(Boolean).join(' ')} textAlign="center" />
      <View style={styles.facts}>
        <Fact label={i18n.t('inputs.paid_for')} value={branch} />
        <View style={styles.divider} />
        <Fact label={i18n.t('inputs.time_of_payment')} value={paidAt} />
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <Button size="lg" variant="light_gray" text={i18n.t('buttons.order_details')} onPress={onPressOrder} />
        </View>
        <View style={styles.button}>
          <Button size="lg" text={i18n.t('buttons.homepage')} onPress={onPressHome} />
        </View>
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  facts: {
    alignSelf: 'stretch',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  fact: { gap: 4, padding: 14 },
  divider: { height: 1, backgroundColor: colors.borderDefault },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 11, marginTop: 8 },
  button: { flex: 1 },
});
