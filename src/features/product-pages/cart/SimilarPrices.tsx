import { StyleSheet, View } from 'react-native';
import { Deposit } from '@/catalogue/Deposit';
import { Price } from '@/catalogue/Price';
import { cardPrices, type PackagePrices } from '@/catalogue/products/cardPrices';

/** A package's best price, with the deposit above it if there is one. */
export const SimilarPrices = (prices: PackagePrices) => {
  const { deposit, best, isReduced } = cardPrices(prices);
  if (deposit !== undefined) {
    return (
      <View>
        <Deposit fee={deposit} variant="primary" />
        {best !== undefined && <Price price={best} priceSize="xl" inlinePriceCurrency />}
      </View>
    );
  }
  if (best === undefined) return null;
  return (
    <View style={styles.line}>
      <Price price={best} priceSize="xl" currencySize="sm" />
      {isReduced && <Price price={prices.price} variant="old" inlinePriceCurrency />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 7 },
});
