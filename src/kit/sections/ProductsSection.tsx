import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { fetchProduct } from '@/api/packages/fetchProduct';
import { BadgesCarousel } from '@/catalogue/badges/BadgesCarousel';
import { listBadges } from '@/catalogue/badges/listBadges';
import { SellingPointBadge } from '@/catalogue/badges/SellingPointBadge';
import { CompactProductsCarousel } from '@/catalogue/CompactProductsCarousel';
import { ProductImageCard } from '@/catalogue/ProductImageCard';
import { RebateLightingBadge } from '@/catalogue/RebateLightingBadge';
import { Loader } from '@/elements/Loader';
import { Sample } from '../Sample';

const TYPES = ['Campaign', 'Exclusive', 'One Price', 'Regular'];
const VARIANTS = ['primary', 'skin', 'surgery'] as const;

const POINTS = {
  topProduct: 3,
  coupon: '฿100',
  review: 'มือเบามาก แทบไม่เจ็บ',
  freebie: 'Electric toothbrush',
  labels: [{ text: '' }, { text: 'No pain at all' }],
};

/** Small cards and badges, with packages from the marketplace. */
export const ProductsSection = () => {
  const { data } = useQuery({
    queryKey: ['kit', 'product'],
    queryFn: () => fetchProduct(200102),
  });
  if (!data) return <Loader />;
  const { similar_packages, brand_image } = data.data.attributes;
  const products = similar_packages;
  const image = products[0]?.attributes.image ?? brand_image;
  return (
    <>
      <Sample name="CompactProductsCarousel">
        {VARIANTS.map((variant) => (
          <CompactProductsCarousel key={variant} data={products} cardVariant={variant} style={styles.strip} />
        ))}
      </Sample>
      <Sample name="ProductImageCard" row>
        {TYPES.map((type) => (
          <ProductImageCard key={type} type={type} image={image} width={76} height={76} />
        ))}
        <ProductImageCard type="Campaign" image={image} visible={false} />
        <ProductImageCard />
        <ProductImageCard type="One Price" image={image} width={140} height={140} textSize="xs" />
      </Sample>
      <Sample name="RebateLightingBadge" row>
        {[5, 12.5, 67].map((rebate) => (
          <RebateLightingBadge key={rebate} rebate={rebate} />
        ))}
      </Sample>
      <Sample name="BadgesCarousel">
        <BadgesCarousel {...POINTS} />
        <BadgesCarousel {...POINTS} variant="large" fullWidth width={160} />
      </Sample>
      <Sample name="badges" style={styles.badges}>
        {listBadges(POINTS).map((badge) => (
          <SellingPointBadge key={badge.kind} badge={badge} />
        ))}
        {listBadges(POINTS).map((badge) => (
          <SellingPointBadge key={badge.kind} badge={badge} isLarge style={styles.narrow} />
        ))}
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  strip: { marginHorizontal: -16 },
  badges: { alignItems: 'flex-start', gap: 6 },
  narrow: { width: 160 },
});
