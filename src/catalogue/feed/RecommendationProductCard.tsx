import { StyleSheet, View } from 'react-native';
import type { ProductsAttributesSchema, ProductsDataSchema } from '@/api/catalogue/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { BadgesCarousel } from '../badges/BadgesCarousel';
import { CompactBrandCard } from '../CompactBrandCard';
import { useListing } from '../Listing';
import { Price } from '../Price';
import { lowestPrice } from '../products/cardPrices';
import { useFormatCardLabel } from '../useFormatCardLabel';

const LIST_CAROUSEL_WIDTH = (DEVICE_WIDTH - 32 - 22 - 16) / 2;

const Prices = ({ product }: { product: ProductsAttributesSchema }) => {
  const { price, price_with_rebate, cash_price_with_rebate, custom_coupon_label } = product;
  if (!price) return null;
  return (
    <View style={styles.prices}>
      <Price
        price={lowestPrice(cash_price_with_rebate, price_with_rebate || price)}
        variant={price_with_rebate ? 'new' : 'default'}
        priceSize="lg"
        currencySize="lg"
      />
      {Boolean(price_with_rebate) && <Price price={price} variant="old" inlinePriceCurrency />}
      {custom_coupon_label ? (
        <Text text={custom_coupon_label} variant="error" size="xss" weight="semibold" numberOfLines={1} />
      ) : null}
    </View>
  );
};

/** A package in the feed. A press on its brand opens the brand's page. */
export const RecommendationProductCard = ({ item: { id, attributes: product } }: { item: ProductsDataSchema }) => {
  const { name, image, brand_id } = product;
  const { choosePackage } = useListing();
  const formatLabel = useFormatCardLabel();
  return (
    <View style={styles.card}>
      <PageLink
        to="product"
        aria-label={formatLabel([name, product.brand_name], product)}
        onPress={() => choosePackage(id, product)}
      >
        <Picture source={image} contentFit={image ? 'cover' : 'contain'} style={styles.picture} />
        <Text text={name} weight="medium" numberOfLines={3} lineHeight={moderateScale(22.6)} style={styles.name} />
        <Prices product={product} />
        <BadgesCarousel
          variant="large"
          fullWidth
          width={LIST_CAROUSEL_WIDTH}
          topProduct={product.top_seller_label}
          coupon={product.coupon}
          review={product.review}
          freebie={product.freebie_name}
          labels={product.labels}
          style={styles.badges}
        />
      </PageLink>
      {brand_id ? (
        <CompactBrandCard
          id={brand_id}
          name={product.brand_name ?? ''}
          distance={product.distance}
          distanceVariant="secondary"
          showImage={false}
          style={styles.brand}
          styleTexts={styles.brandTexts}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'space-between',
    paddingBottom: 14,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(12, 1),
  },
  picture: {
    width: '100%',
    height: DEVICE_WIDTH / 2 - 20,
    marginBottom: 16,
    ...roundTop(12),
    backgroundColor: colors.fillPrimary,
  },
  name: { paddingHorizontal: 14, marginBottom: 6 },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 14,
    marginBottom: 8,
  },
  badges: { marginLeft: 10, marginBottom: 6 },
  brand: { marginTop: 3, paddingHorizontal: 14 },
  brandTexts: { gap: 6 },
});
