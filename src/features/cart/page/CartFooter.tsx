import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PAYMENT_MODES, type PaymentMode } from '@/api/orders/paymentModes';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { createNumberFormatter } from '@/catalogue/createNumberFormatter';
import { Price } from '@/catalogue/Price';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CartCoupons } from './CartCoupons';
import { type Cart, cartPriceOf, waysToPay } from './linesToPay';

const formatExactly = createNumberFormatter({ minPrecision: 2 });

const InstallmentHint = ({ cart }: { cart: Cart }) => {
  const { i18n } = useI18n();
  const { selected_discounted_price: price, selected_qr_price, left_to_installment: left, has_installment } = cart;
  if (!selected_qr_price && !price) return null;
  if (!has_installment) {
    return (
      <View style={styles.hint}>
        <Icon name="creditCard" size={16} variant="secondary" />
        <Text text={i18n.t('texts.no_installment')} size="sm" variant="secondary" />
      </View>
    );
  }
  const free = selected_qr_price ? 'texts.interest' : 'texts.installment_modal_header';
  return (
    <Pressable role="link" style={styles.hint} onPress={() => openRoute('installments_modal', { price })}>
      <Icon name="creditCard" size={16} />
      <Text
        text={
          left
            ? i18n.t('texts.interest_left_installment', { number: formatExactly(left) })
            : i18n.t(free, { number: '0%' })
        }
        size="sm"
        style={styles.text}
      />
      <Icon name="arrowRight" size={12} />
    </Pressable>
  );
};

type PayProps = {
  label: string;
  amount: number | undefined;
  isDark: boolean;
  disabled: boolean;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
};

const PayButton = ({ label, amount, isDark, disabled, style, onPress }: PayProps) => (
  <Button
    variant={isDark ? 'brand_dark' : 'brand'}
    compactVertical
    disabled={disabled}
    style={styles.pay}
    customBorders={style}
    styleContainer={styles.payText}
    onPress={onPress}
  >
    <Text text={label} size="xs" variant="light" numberOfLines={1} />
    <Price
      price={amount}
      priceSize="lg"
      minPrecision={2}
      textVariant="light"
      textWeight="semibold"
      inlinePriceCurrency
    />
  </Button>
);

type Props = {
  cart: Cart;
  /** At least one selected package can be bought. */
  canPay: boolean;
  /** The cart is being changed or ordered. */
  isPending: boolean;
  onPay: (mode: PaymentMode) => void;
};

/** The price of the selected packages, and a button for each payment method. */
export const CartFooter = ({ cart, canPay, isPending, onPay }: Props) => {
  const { i18n } = useI18n();
  const ways = waysToPay(cart);
  return (
    <View style={styles.footer}>
      <InstallmentHint cart={cart} />
      <View style={styles.total}>
        <Text text={i18n.t('texts.total_price')} weight="medium" />
        <Price price={cart.selected_discounted_price} priceSize="xl" minPrecision={2} inlinePriceCurrency />
      </View>
      <CartCoupons cartId={cart.slug} suggestedCoupon={cart.suggested_coupon} />
      <View style={styles.buttons}>
        {ways.map((mode, place) => (
          <PayButton
            key={mode}
            label={i18n.t(PAYMENT_MODES[mode][ways.length > 1 ? 'button' : 'buttonAlone'])}
            amount={cartPriceOf(cart, mode)}
            isDark={mode !== 'regular'}
            disabled={!canPay || isPending}
            style={[place > 0 && styles.joinedLeft, place < ways.length - 1 && styles.joinedRight]}
            onPress={() => onPay(mode)}
          />
        ))}
        {isPending && (
          <View style={styles.cover}>
            <Loader color={colors.fillLight} />
          </View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { gap: 6 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28 },
  text: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', marginTop: 4 },
  pay: { flex: 1, minHeight: 50 },
  payText: { flexDirection: 'column', gap: 0 },
  joinedLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  joinedRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: 'rgba(22, 25, 26, 0.35)',
  },
});
