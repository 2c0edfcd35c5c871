import { useInfiniteQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { itemsOf } from '@/api/itemsOf';
import { useI18n } from '@/base/texts/useI18n';
import { ScoreBadge } from '@/catalogue/ScoreBadge';
import { VerticalList } from '@/catalogue/VerticalList';
import { AllRateButton } from '@/features/product-pages/reviews/AllRateButton';
import { ReviewCard } from '@/features/product-pages/reviews/ReviewCard';
import { ScoreStarsBadge } from '@/features/product-pages/reviews/ScoreStarsBadge';

const BRAND = 2001;
const RATES = [0, 1, 2, 2.5, 4, 4.5];

/** A brand's reviews in full. Above them are two as the brand's own page shows them. */
export const ReviewsSection = () => {
  const { lang } = useI18n();
  const { data, isLoading, isFetching, hasNextPage, fetchNextPage } = useInfiniteQuery({
    queryKey: ['kit', 'reviews', lang],
    queryFn: ({ pageParam: page }) =>
      apiClient.get('/api/v3/brands/:id/reviews', { params: { id: BRAND }, queries: { page } }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
  });
  const reviews = itemsOf(data?.pages);
  const queries = { brand_id: BRAND };
  return (
    <VerticalList
      data={reviews}
      keyOf={({ id }) => String(id)}
      renderItem={(item) => <ReviewCard item={item} queries={queries} useExpandedCard />}
      isLoading={isLoading}
      isRefetching={isFetching}
      onEndReached={() => hasNextPage && fetchNextPage()}
      HeaderComponent={
        <View>
          <View style={styles.rates}>
            {RATES.map((rate) => (
              <View key={rate}>
                <ScoreStarsBadge score={rate} />
                <ScoreBadge score={rate} maxScore={5} />
              </View>
            ))}
            <AllRateButton rate={data?.pages[0]?.meta?.rating} />
          </View>
          {reviews.slice(0, 2).map((item) => (
            <ReviewCard key={item.id} item={item} queries={queries} />
          ))}
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({ rates: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 } });
