import { StyleSheet, View } from 'react-native';
import type { ProductsAttributesSchema } from '@/api/catalogue/schemas';
import { useI18n } from '@/app/texts/useI18n';
import { Text } from '@/elements/Text';
import { lowestPrice } from '../lowest';
import { Price } from '../Price';
import '../texts';
import './texts';

type Prices = Pick<ProductsAttributesSchema, 'price' | 'price_with_rebate' | 'cash_price_with_rebate' | 'deposit_fee'>;

/** What a package costs at best; with a deposit, what is to be paid now comes first. */
export const SimilarPrices = ({ price, price_with_rebate, cash_price_with_rebate, deposit_fee }: Prices) => {
  const { i18n } = useI18n();
  const reduced = price_with_rebate ? lowestPrice(price_with_rebate, cash_price_with_rebate) : undefined;
  const best = reduced ?? lowestPrice(price, cash_price_with_rebate);

  if (deposit_fee != null) {
    const free = deposit_fee === 0 ? `${i18n.t('texts.free')} ` : '';
    return (
      <View>
        <View style={styles.line}>
          {deposit_fee !== 0 && <Price price={deposit_fee} priceSize="xl" currencySize="sm" />}
          <Text text={`${free}· ${i18n.t('texts.deposit')}`} size="sm" weight="semibold" />
        </View>
        {Boolean(price) && <Price price={best} priceSize="xl" inlinePriceCurrency />}
      </View>
    );
  }
  if (!price) return null;
  return (
    <View style={styles.line}>
      <Price price={best} priceSize="xl" currencySize="sm" />
      {reduced !== undefined && <Price price={price} variant="old" inlinePriceCurrency />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 7 },
});
