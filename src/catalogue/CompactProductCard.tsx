import { StyleSheet, View } from 'react-native';
import type { CompactProductsDataSchema } from '@/api/catalogue/schemas';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { roundBottom } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useListing } from './Listing';
import { Price } from './Price';
import { ProductImageCard } from './ProductImageCard';
import { highestRebate, lowestPrice } from './products/cardPrices';
import { RebateLightingBadge } from './RebateLightingBadge';
import { pushPackage } from './redirects';
import { useFormatCardLabel } from './useFormatCardLabel';

const COMPACT_PRODUCT_IMAGE_SIZE = moderateScale(76, 1);

const LOOKS = {
  primary: { backdrop: colors.fillPrimary, name: 'primary', price: 'default' },
  skin: { backdrop: colors.fillSkin, name: 'primary', price: 'default' },
  surgery: { backdrop: colors.fillCerulean, name: 'light', price: 'new' },
} as const;

export type CompactProductVariant = keyof typeof LOOKS;

type Props = {
  item: CompactProductsDataSchema;
  variant?: CompactProductVariant;
  showBrand?: boolean;
  imageSize?: number;
};

/** A small package tile for horizontal lists. Its page opens on top of the current one. */
export const CompactProductCard = ({
  item: { id, attributes: product },
  variant = 'primary',
  showBrand = false,
  imageSize = COMPACT_PRODUCT_IMAGE_SIZE,
}: Props) => {
  const { choosePackage } = useListing();
  const formatLabel = useFormatCardLabel();
  const { name, image, price, brand_name } = product;
  const look = LOOKS[variant];
  const percent = highestRebate(product.rebate, product.cash_current_percentage_rebate);
  const discounted = lowestPrice(product.price_with_rebate, product.cash_price_with_rebate);

  return (
    <PageLink
      to="product"
      aria-label={formatLabel([name, showBrand && brand_name], product)}
      style={styles.tile}
      onPress={() => choosePackage(id, product, pushPackage)}
    >
      <View style={[styles.backdropRight, { backgroundColor: look.backdrop }]} />
      <View style={[styles.backdrop, { backgroundColor: look.backdrop }]} />
      <View>
        <ProductImageCard image={image} width={imageSize} height={imageSize}>
          {percent !== undefined && <RebateLightingBadge rebate={percent} style={styles.rebate} />}
        </ProductImageCard>
        <View style={styles.name}>
          <Text text={name} size="xs" weight="medium" variant={look.name} numberOfLines={3} />
          {showBrand && brand_name && (
            <Text text={brand_name} variant="secondary" numberOfLines={2} style={styles.brand} />
          )}
        </View>
      </View>
      {discounted ? (
        <View>
          <Price price={discounted} variant="new" priceSize="sm" inlinePriceCurrency />
          <Price price={price} variant="old" priceSize="xss" inlinePriceCurrency style={styles.oldPrice} />
        </View>
      ) : (
        Boolean(price) && <Price price={price} variant={look.price} priceSize="sm" />
      )}
    </PageLink>
  );
};

const styles = StyleSheet.create({
  tile: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 8, paddingBottom: 12 },
  backdropRight: { position: 'absolute', left: '50%', right: 0, top: 15, bottom: 0, borderRadius: 8 },
  backdrop: { position: 'absolute', left: 0, right: 0, top: 66, bottom: 0, borderTopLeftRadius: 16, ...roundBottom(8) },
  rebate: { position: 'absolute', left: 0, bottom: 0 },
  name: { marginTop: 10, marginBottom: 6, gap: 3 },
  brand: { fontSize: moderateScale(8), lineHeight: moderateScale(11.5) },
  oldPrice: { marginTop: 2 },
});
