import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { InstallmentsResponse } from '@/api/installments/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { Price } from '@/catalogue/Price';
import type { TextVariant } from '@/elements/colors/variantColor';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ProductInstallmentDetailsModal } from './ProductInstallmentDetailsModal';

type Props = { plans: InstallmentsResponse['data']['attributes']; isCart: boolean };

const PriceRow = ({ label, price, color }: { label: string; price: number | undefined; color?: TextVariant }) => (
  <View style={styles.row}>
    <Text text={label} size="xl" weight="semibold" variant={color} />
    <Price price={price} priceSize="xl" textVariant="coupon" minPrecision={2} inlinePriceCurrency />
  </View>
);

/** The price and its monthly installments, or how much is missing until installments are possible. */
export const PlanList = ({ plans, isCart }: Props) => {
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useState(false);
  const { left, start_price } = plans.left_to_installment ?? {};
  const price = plans.price_with_rebate || plans.price;

  return (
    <View style={styles.list}>
      {start_price ? (
        <>
          <View style={styles.note}>
            <Icon name="attention" size={17} variant="error" />
            <Text
              text={i18n.t('texts.installment_left_price', { number: formatNumber(left) })}
              weight="semibold"
              variant="coupon"
              style={styles.text}
            />
          </View>
          <PriceRow label={i18n.t('texts.starting_price')} price={start_price} color="coupon" />
        </>
      ) : (
        <>
          {price !== 0 && <PriceRow label={i18n.t('texts.product_price')} price={price} />}
          {isCart && (
            <View style={styles.box}>
              <Text text={i18n.t('texts.product_installment_details_description')} size="sm" variant="warning" />
              <Pressable role="button" style={styles.link} onPress={() => setOpen(true)}>
                <HitSlop />
                <Text
                  text={i18n.t('buttons.view_product_installment_details')}
                  size="sm"
                  weight="semibold"
                  variant="warning"
                />
                <Icon name="arrowRight" size={11} variant="warning" />
              </Pressable>
            </View>
          )}
        </>
      )}
      {plans.installments_per_month?.map(({ month, price: monthly }) => (
        <LinearGradient
          key={month}
          colors={[colors.gradientBadgeTopProductStart, colors.gradientBadgeTopProductEnd]}
          angle={90}
          style={styles.plan}
        >
          <Text text={`${month} ${i18n.t('texts.months')}`} size="lg" weight="medium" />
          <View style={styles.monthly}>
            <Price price={monthly} priceSize="lg" textVariant="brand" minPrecision={2} inlinePriceCurrency />
            <Text text={`/${i18n.t('texts.month')}`} variant="brand" />
          </View>
        </LinearGradient>
      ))}
      <ProductInstallmentDetailsModal visible={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  note: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  box: { gap: 6, padding: 12, borderRadius: 10, backgroundColor: '#FFF7E8' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  plan: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderDefault,
  },
  monthly: { flexDirection: 'row', alignItems: 'baseline' },
});
