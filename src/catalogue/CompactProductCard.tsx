import { StyleSheet, View } from 'react-native';
import type { CompactProductsDataSchema, RedirectSchema } from '@/api/catalogue/schemas';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useListing } from './Listing';
import { logProductPress } from './logProductPress';
import { highestRebate, lowestPrice } from './lowest';
import { Price } from './Price';
import { ProductImageCard } from './ProductImageCard';
import { RebateLightingBadge } from './RebateLightingBadge';

const COMPACT_PRODUCT_IMAGE_SIZE = moderateScale(76, 1);

const { fillPrimary, fillSkin, fillCerulean } = LightTheme.colors;

const LOOKS = {
  primary: { backdrop: fillPrimary, name: 'primary', price: 'default' },
  skin: { backdrop: fillSkin, name: 'primary', price: 'default' },
  qx_care: { backdrop: fillCerulean, name: 'light', price: 'new' },
} as const;

export type CompactProductVariant = keyof typeof LOOKS;

type Props = Omit<CompactProductsDataSchema['attributes'], 'price' | 'custom_coupon_label'> & {
  id: number;
  price?: number;
  onPress: (product: { id: number; name: string; redirect?: RedirectSchema }) => void;
  variant?: CompactProductVariant;
  showBrand?: boolean;
  imageSize?: number;
};

/** The small tile of a package in rows that scroll sideways. */
export const CompactProductCard = ({
  id,
  name,
  image,
  price,
  price_with_rebate,
  cash_price_with_rebate,
  rebate,
  cash_current_percentage_rebate,
  brand_name,
  category,
  redirect,
  onPress,
  variant = 'primary',
  showBrand = false,
  imageSize = COMPACT_PRODUCT_IMAGE_SIZE,
}: Props) => {
  const list = useListing();
  const look = LOOKS[variant];
  const percent = highestRebate(rebate, cash_current_percentage_rebate);
  const discounted = lowestPrice(price_with_rebate, cash_price_with_rebate);

  const press = () => {
    logProductPress(id, { name, price, price_with_rebate, brand_name, category }, list);
    onPress({ id, name, redirect });
  };

  return (
    <PageLink to="product" aria-label={name} style={styles.tile} onPress={press}>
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
  backdrop: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 66,
    bottom: 0,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  rebate: { position: 'absolute', left: 0, bottom: 0 },
  name: { marginTop: 10, marginBottom: 6, gap: 3 },
  brand: { fontSize: moderateScale(8), lineHeight: moderateScale(11.5) },
  oldPrice: { marginTop: 2 },
});
