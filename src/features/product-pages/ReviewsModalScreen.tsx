import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import type { ReviewsSchema } from '@/api/catalogue/schemas';
import { itemsOf } from '@/api/itemsOf';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { Listing } from '@/catalogue/Listing';
import { VerticalList } from '@/catalogue/VerticalList';
import { Button } from '@/elements/Button';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import type { PlainList } from '@/elements/lists/PlainList';
import { pressedState } from '@/elements/pressedState';
import { ListPage } from './ListPage';
import { ownerOf } from './ownerOf';
import { ReviewCard } from './reviews/ReviewCard';
import { TotalScoreCard } from './reviews/TotalScoreCard';
import { useReviews } from './reviews/useReviews';

const SORTS = [
  ['usefulness', 'buttons.most_useful'],
  ['created_at', 'buttons.newest'],
] as const;

/** All reviews of a brand or a package. */
export const ReviewsModalScreen = () => {
  const { params } = useRoute<RouteProp<RootRoutes, 'reviews_modal'>>();
  const navigation = useNavigation<NavigationProp<RootRoutes, 'reviews_modal'>>();
  const { i18n } = useI18n();
  const list = useRef<PlainList<ReviewsSchema[number]>>(null);
  // Links send 0 for the id that they don't use.
  const brand_id = toOptionalNumber(params?.brand_id) || undefined;
  const package_id = toOptionalNumber(params?.package_id) || undefined;
  const selected_review_id = toOptionalNumber(params?.selected_review_id);
  const sort = params?.sort ?? 'usefulness';
  const owner = ownerOf(brand_id, package_id);
  const reviews = useReviews(owner, { sort, selected_review_id, review_type: params?.review_type });

  const { data, isPending, refetch } = reviews;
  const { rating, total_count } = data?.pages[0]?.meta ?? {};

  const sortBy = (wanted: typeof sort) => {
    if (wanted === sort) return;
    navigation.setParams({ sort: wanted });
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <ListPage name="reviews" title={i18n.t('texts.reviews')} ids={{ brand_id, package_id }}>
      <Listing name="list_reviews_brand_modal" closesOnChoice>
        <VerticalList
          {...refreshableListProps(reviews)}
          data={itemsOf(data?.pages)}
          isLoading={Boolean(owner) && isPending}
          onRefresh={owner && (() => refetch())}
          scrollListRef={list}
          HeaderComponent={
            <View style={{ marginHorizontal: 12, marginBottom: 6 }}>
              <TotalScoreCard rate={rating} numberOfReviews={total_count} />
              <View style={{ flexDirection: 'row', gap: 10 }}>
                {SORTS.map(([type, text]) => (
                  <Button
                    key={type}
                    text={i18n.t(text)}
                    {...pressedState(type === sort)}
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
    </ListPage>
  );
};

export default ReviewsModalScreen;
