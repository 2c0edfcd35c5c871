import { StyleSheet, View } from 'react-native';
import { open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { counted } from '@/catalogue/counted';
import { Listing } from '@/catalogue/Listing';
import { Dispensable } from '@/elements/Dispensable';
import { Heading } from '@/elements/Heading';
import { ViewAllButton } from '../place/ViewAllButton';
import { AllRateButton } from '../reviews/AllRateButton';
import { ReviewCard } from '../reviews/ReviewCard';
import type { Brand } from './useBrand';

/** So many and more are worth a page of their own. */
const ENOUGH = 4;

type Props = { brandId: number; reviews: Brand['attributes']['reviews'] };

/** The reviews that helped others most. */
export const ReviewsSection = ({ brandId, reviews: { reviews_count, total_rate, reviews } }: Props) => {
  const { i18n } = useI18n();
  const openAll = () => open('reviews_modal', { brand_id: brandId });
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Heading text={counted(i18n.t('texts.reviews'), reviews_count)} numberOfLines={1} style={styles.text} />
        <AllRateButton rate={total_rate} onPress={openAll} />
      </View>
      <Listing name="list_reviews_brand">
        {reviews.map((item) => (
          <Dispensable key={item.id} about={item}>
            <ReviewCard item={item} queries={{ brand_id: brandId }} />
          </Dispensable>
        ))}
      </Listing>
      {reviews.length >= ENOUGH && <ViewAllButton to="reviews_modal" onPress={openAll} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 28 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginHorizontal: 16, marginBottom: 4 },
  text: { flexShrink: 1 },
});
