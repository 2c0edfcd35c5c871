import { StyleSheet, View } from 'react-native';
import { DiscountBadge } from '../badges/DiscountBadge';
import { Deposit } from '../Deposit';
import { Price } from '../Price';
import { cardPrices, type PackagePrices } from './cardPrices';

/** The best price, beside the old one. A deposit comes first, as it is paid now. */
export const ProductPrices = (prices: PackagePrices) => {
  const { deposit, best, isReduced, percent } = cardPrices(prices);
  const badge = percent !== undefined && <DiscountBadge percent={percent} />;

  if (deposit !== undefined) {
    return (
      <View>
        <Deposit fee={deposit} />
        {best !== undefined && (
          <View style={styles.line}>
            <Price price={best} priceSize="xl" inlinePriceCurrency />
            {badge}
          </View>
        )}
      </View>
    );
  }
  if (best === undefined) return null;
  return (
    <View style={styles.line}>
      <Price price={best} variant={isReduced ? 'new' : 'default'} priceSize="xl" currencySize="sm" />
      {isReduced && <Price price={prices.price} variant="old" inlinePriceCurrency />}
      {isReduced && badge}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
