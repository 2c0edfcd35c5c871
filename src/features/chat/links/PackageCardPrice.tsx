import { StyleSheet, View } from 'react-native';
import { Deposit } from '@/catalogue/Deposit';
import { Price } from '@/catalogue/Price';
import { cardPrices, type PackagePrices } from '@/catalogue/products/cardPrices';

/** The deposit and the price, or the best price if no deposit has to be paid. */
export const PackageCardPrice = (
  prices: Pick<PackagePrices, 'price' | 'price_with_rebate' | 'cash_price_with_rebate' | 'deposit_fee'>,
) => {
  const { deposit, best, isReduced } = cardPrices(prices);
  if (deposit !== undefined) {
    return (
      <View>
        <Deposit fee={deposit} />
        {Boolean(prices.price) && <Price price={prices.price} priceSize="base" inlinePriceCurrency />}
      </View>
    );
  }
  if (best === undefined) return null;
  return (
    <View style={styles.line}>
      <Price price={best} variant={isReduced ? 'new' : 'default'} priceSize="xl" inlinePriceCurrency />
      {isReduced && <Price price={prices.price} variant="old" priceSize="base" inlinePriceCurrency />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 7 },
});
