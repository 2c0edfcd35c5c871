import { StyleSheet } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import type { ProfileRecommendationsSchema } from '@/api/home/feedSchemas';
import { CompactBrandCard } from '../CompactBrandCard';
import { RecommendationProductCard } from './RecommendationProductCard';

export type FeedItem = NonNullable<ProfileRecommendationsSchema>[number];

const isPackage = (item: FeedItem): item is ProductsDataSchema => item.type === 'package';

type Props = { item: FeedItem; autoPlay?: boolean };

/** One place in the feed; what is no package leaves it empty. */
export const RecommendationItem = ({ item, autoPlay }: Props) => {
  if (!isPackage(item)) return null;
  const product = item.attributes;
  return (
    <RecommendationProductCard id={Number(item.id)} product={product} autoPlay={autoPlay}>
      {product.brand_id ? (
        <CompactBrandCard
          id={product.brand_id}
          name={product.brand_name ?? ''}
          distance={product.distance}
          distanceVariant="secondary"
          showImage={false}
          style={styles.brand}
          styleTexts={styles.brandTexts}
        />
      ) : null}
    </RecommendationProductCard>
  );
};

const styles = StyleSheet.create({
  brand: { marginTop: 3, paddingHorizontal: 14 },
  brandTexts: { gap: 6 },
});
