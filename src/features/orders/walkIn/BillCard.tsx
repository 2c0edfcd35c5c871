import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ItemCard } from '../item/ItemCard';

type Amount = number | undefined;

type Props = { originalPrice: Amount; couponDiscount: Amount; price: Amount };

/** The amount of a branch's bill, the coupon's discount, and the amount paid. */
export const BillCard = ({ originalPrice, couponDiscount, price }: Props) => {
  const { i18n } = useI18n();
  if (!originalPrice && !couponDiscount && !price) return null;
  return (
    <ItemCard title={i18n.t('texts.price_details')}>
      {originalPrice ? (
        <View style={styles.row}>
          <Text text={i18n.t('texts.total_consumption')} />
          <Price price={originalPrice} textWeight="regular" minPrecision={2} priceSize="base" currencySize="base" />
        </View>
      ) : null}
      {couponDiscount ? (
        <View style={styles.row}>
          <Text text={i18n.t('texts.coupon_title')} />
          <Price
            price={-couponDiscount}
            variant="new"
            textWeight="regular"
            minPrecision={2}
            priceSize="base"
            currencySize="base"
          />
        </View>
      ) : null}
      {price ? (
        <>
          <View style={styles.line} />
          <View style={styles.row}>
            <Text text={i18n.t('texts.actual_payment')} size="lg" weight="semibold" />
            <Price price={price} minPrecision={2} priceSize="lg" currencySize="lg" />
          </View>
        </>
      ) : null}
    </ItemCard>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  line: { height: 0, borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.borderDefault },
});
