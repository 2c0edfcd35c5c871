import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { withCount } from '@/catalogue/withCount';
import { Heading } from '@/elements/Heading';
import { OptionalPart } from '@/elements/OptionalPart';
import { ViewAllButton } from '../place/ViewAllButton';
import { AllRateButton } from '../reviews/AllRateButton';
import { ReviewCard } from '../reviews/ReviewCard';
import type { Brand } from './useBrand';

const VIEW_ALL_FROM = 4;

type Props = { brandId: number; reviews: Brand['attributes']['reviews'] };

/** The brand's most helpful reviews. */
export const BrandReviews = ({ brandId, reviews: { reviews_count, total_rate, reviews } }: Props) => {
  const { i18n } = useI18n();
  const openAll = () => openRoute('reviews_modal', { brand_id: brandId });
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Heading text={withCount(i18n.t('texts.reviews'), reviews_count)} numberOfLines={1} style={styles.text} />
        <AllRateButton rate={total_rate} onPress={openAll} />
      </View>
      <Listing name="list_reviews_brand">
        {reviews.map((item) => (
          <OptionalPart key={item.id} resetKey={item}>
            <ReviewCard item={item} queries={{ brand_id: brandId }} />
          </OptionalPart>
        ))}
      </Listing>
      {reviews.length >= VIEW_ALL_FROM && <ViewAllButton to="reviews_modal" onPress={openAll} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 28 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginHorizontal: 16, marginBottom: 4 },
  text: { flexShrink: 1 },
});
