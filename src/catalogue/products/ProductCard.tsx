import { StyleSheet, View } from 'react-native';
import type { ProductsAttributesSchema, ProductsDataSchema } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { PageLink } from '@/elements/PageLink';
import { moderateScale } from '@/elements/scaling';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { BadgesCarousel } from '../badges/BadgesCarousel';
import { listBadges } from '../badges/listBadges';
import { CompactBrandCard } from '../CompactBrandCard';
import { useListing } from '../Listing';
import { ProductImageCard } from '../ProductImageCard';
import { ScoreBadge, useFormatScore } from '../ScoreBadge';
import { useFormatCardLabel } from '../useFormatCardLabel';
import { ProductPrices } from './ProductPrices';
import { ProgressBadge } from './ProgressBadge';

const SIDE = moderateScale(99, 1);

/** The package's rating and selling points, in one line. */
const Stats = ({ product }: { product: ProductsAttributesSchema }) => {
  const { i18n } = useI18n();
  const { rating, coupon, labels, review, freebie_name: freebie, top_seller_label: topProduct } = product;
  const points = { topProduct, coupon, review, freebie, labels };
  if (rating === undefined && listBadges(points).length === 0) return null;
  return (
    <View style={styles.stats}>
      {rating === 0 && <Text text={i18n.t('texts.no_rating')} size="xs" variant="secondary" />}
      {rating ? <ScoreBadge score={rating} /> : null}
      <BadgesCarousel {...points} style={styles.badges} />
    </View>
  );
};

/** A package in a list, with its brand below. */
export const ProductCard = ({ item: { id, attributes: product } }: { item: ProductsDataSchema }) => {
  const { choosePackage } = useListing();
  const formatLabel = useFormatCardLabel();
  const formatScore = useFormatScore();
  const { name, image, rating, brand_id, brand_name, brand_image, custom_coupon_label } = product;
  const isGone = product.visible === false;
  const faded = isGone && styles.faded;

  return (
    <View style={styles.card}>
      <PageLink
        to="product"
        aria-label={formatLabel([name, brand_name, rating !== undefined && formatScore(rating)], product)}
        disabled={isGone}
        style={styles.main}
        onPress={() => choosePackage(id, product)}
      >
        <ProductImageCard
          image={image}
          width={SIDE}
          height={SIDE}
          radius={0}
          textSize="xs"
          type={product.visual_type}
          visible={product.visible}
        />
        <View style={styles.column}>
          <Text text={name} size="lg" weight="medium" variant={isGone ? 'quinary' : 'primary'} numberOfLines={3} />
          <View style={[styles.facts, faded]}>
            <Stats product={product} />
            <ProductPrices {...product} />
            {custom_coupon_label ? (
              <Text text={custom_coupon_label} size="xss" weight="semibold" variant="error" numberOfLines={1} />
            ) : null}
            <ProgressBadge
              remainingPercentage={product.remaining_inventory_percentage}
              endDate={product.discount_end_date}
            />
          </View>
        </View>
      </PageLink>
      {brand_id !== undefined && (
        <CompactBrandCard
          id={brand_id}
          name={brand_name ?? ''}
          image={brand_image}
          distance={product.distance}
          redirect={product.brand_redirect}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10, marginTop: 8, marginHorizontal: 12, padding: 12, ...whiteCard },
  main: { flexDirection: 'row', gap: 13 },
  column: { flex: 1, minHeight: 93, gap: 6 },
  facts: { gap: 4 },
  faded: { opacity: 0.4 },
  stats: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badges: { flex: 1 },
});
