import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import type { ReviewsSchema } from '@/api/catalogue/schemas';
import { itemsOf } from '@/api/itemsOf';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/moves';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { ReviewCard } from '@/catalogue/reviews/ReviewCard';
import { VerticalList } from '@/catalogue/VerticalList';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { Button } from '@/elements/Button';
import { nextPages } from '@/elements/lists/nextPages';
import { ModalHeader } from '@/elements/ModalHeader';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { LightTheme } from '@/elements/theme';
import { ownerOf } from './ownerOf';
import { TotalScoreCard } from './reviews/TotalScoreCard';
import { useReviews } from './reviews/useReviews';

const SORTS = [
  ['usefulness', 'buttons.most_useful'],
  ['created_at', 'buttons.newest'],
] as const;

/** All that people wrote about a brand or a package. */
export const ReviewsModalScreen = () => {
  const { params } = useRoute<RouteProp<RootRoutes, 'reviews_modal'>>();
  const navigation = useNavigation<NavigationProp<RootRoutes, 'reviews_modal'>>();
  const { i18n } = useI18n();
  const list = useRef<FlatList<ReviewsSchema[number]>>(null);
  const brand_id = toOptionalNumber(params?.brand_id);
  const package_id = toOptionalNumber(params?.package_id);
  const selected_review_id = toOptionalNumber(params?.selected_review_id);
  const sort = params?.sort ?? 'usefulness';
  const owner = ownerOf(brand_id, package_id);
  const reviews = useReviews(owner, { sort, selected_review_id, review_type: params?.review_type });
  useScreenEvent('reviews');
  useOneSignalPageValueTrigger('reviews');

  const { data, isPending, isRefetching, refetch } = reviews;
  const { rating, total_count } = data?.pages[0]?.meta ?? {};
  const more = nextPages(reviews);

  const sortBy = (wanted: typeof sort) => {
    if (wanted === sort) return;
    navigation.setParams({ sort: wanted });
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <ModalHeader title={i18n.t('texts.reviews')} onPressClose={goBack} />
      <Listing name="list_reviews_brand_modal" isLeaving>
        <VerticalList
          {...more}
          data={itemsOf(data?.pages)}
          isLoading={Boolean(owner) && isPending}
          isRefetching={more.isRefetching || isRefetching}
          onRefresh={owner && (() => refetch())}
          scrollListRef={list}
          HeaderComponent={
            <View style={styles.head}>
              <TotalScoreCard rate={rating} numberOfReviews={total_count} />
              <View style={styles.sorts}>
                {SORTS.map(([type, text]) => (
                  <Button
                    key={type}
                    text={i18n.t(text)}
                    aria-pressed={type === sort}
                    variant={type === sort ? 'brand_flat' : 'light_flat'}
                    size="sm"
                    fullWidth={false}
                    onPress={() => sortBy(type)}
                  />
                ))}
              </View>
            </View>
          }
          keyOf={({ id }) => String(id)}
          renderItem={(item) => (
            <ReviewCard item={item} queries={{ brand_id, package_id, selected_review_id }} useExpandedCard />
          )}
        />
      </Listing>
      <PostHogScreenShot
        properties={{
          screen_name: 'reviews',
          screen_type: 'reviews',
          ...(brand_id && { brand_id }),
          ...(package_id && { package_id }),
        }}
      />
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary },
  head: { marginHorizontal: 12, marginBottom: 6 },
  sorts: { flexDirection: 'row', gap: 10 },
});

export default ReviewsModalScreen;
