import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { useFormatMoney } from '@/catalogue/useCurrencyLabel';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { Text } from '@/elements/Text';

type Props = {
  /** The amount to pay after the coupon. `undefined` while it isn't certain. */
  total: number | undefined;
  saved: number;
  payText: string;
  isPending: boolean;
  disabled: boolean;
  onPress: () => void;
};

/** The total, which fits on one line even in the millions, and the pay button. */
export const OfflinePaymentBar = ({ total, saved, payText, isPending, disabled, onPress }: Props) => {
  const { i18n } = useI18n();
  const money = useFormatMoney();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[sheetStyles.footer, styles.bar, { paddingBottom: bottom + 10 }]}>
      <View style={styles.total}>
        {total !== undefined && <Price price={total} priceSize="xxl" inlinePriceCurrency numberOfLines={1} />}
        {total !== undefined && saved > 0 && (
          <Text text={i18n.t('texts.saved', { number: money(saved) })} size="sm" variant="error" />
        )}
      </View>
      <View style={styles.button}>
        <SubmitButton text={payText} disabled={disabled || isPending} loading={isPending} onPress={onPress} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  total: { flex: 1, minHeight: 56, justifyContent: 'center' },
  button: { width: '50%' },
});
