import { StyleSheet, View } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { DiscountBadge } from '../badges/DiscountBadge';
import { Deposit } from '../Deposit';
import { useListing } from '../Listing';
import { Price } from '../Price';
import { ProductImageCard } from '../ProductImageCard';
import { cardPrices } from '../products/cardPrices';
import { useFormatCardLabel } from '../useFormatCardLabel';

export const BRAND_PRODUCT_CARD_WIDTH = moderateScale(240);

const Prices = (product: ProductsDataSchema['attributes']) => {
  const { deposit, best, isReduced, percent } = cardPrices(product);
  const hasDeposit = deposit !== undefined;
  return (
    <>
      {hasDeposit && <Deposit fee={deposit} priceSize="xss" textSize="xss" />}
      {best !== undefined && (
        <View style={styles.prices}>
          <Price
            price={best}
            variant={isReduced && !hasDeposit ? 'new' : 'default'}
            priceSize={hasDeposit ? 'xss' : 'xs'}
            inlinePriceCurrency
          />
          {isReduced && percent !== undefined && <DiscountBadge percent={percent} />}
          {isReduced && !hasDeposit && !product.custom_coupon_label && (
            <Price price={product.price} variant="old" priceSize="xss" inlinePriceCurrency />
          )}
        </View>
      )}
    </>
  );
};

/** A package in its brand's row. */
export const BrandProductCard = ({ id, attributes: product }: ProductsDataSchema) => {
  const { name, image, custom_coupon_label } = product;
  const { choosePackage } = useListing();
  const formatLabel = useFormatCardLabel();
  return (
    <PageLink
      to="product"
      aria-label={formatLabel([name], product)}
      style={styles.card}
      onPress={() => choosePackage(id, product)}
    >
      <ProductImageCard image={image} width={94} height={94} type={product.visual_type} />
      <View style={styles.column}>
        <Text text={name} size="sm" weight="medium" numberOfLines={3} />
        <Prices {...product} />
        {custom_coupon_label ? (
          <Text text={custom_coupon_label} size="xss" weight="semibold" variant="error" numberOfLines={1} />
        ) : null}
      </View>
    </PageLink>
  );
};

const styles = StyleSheet.create({
  card: { width: BRAND_PRODUCT_CARD_WIDTH, flexDirection: 'row', gap: 10 },
  column: { flex: 1, minHeight: 93, gap: 4 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
});
