import type { ReviewsSchema } from '@/api/catalogue/schemas';
import { VerticalList, type VerticalListProps } from '../VerticalList';
import { ReviewCard, type ReviewListing } from './ReviewCard';

type Props = VerticalListProps<ReviewsSchema[number]> & ReviewListing;

export const ReviewsVerticalFlatList = ({
  queries,
  useExpandedCard,
  skipNavigation,
  analyticsListId,
  analyticsListName,
  ...list
}: Props) => {
  const listing = { queries, useExpandedCard, skipNavigation, analyticsListId, analyticsListName };
  return (
    <VerticalList
      {...list}
      keyOf={({ id }) => String(id)}
      renderItem={(item) => <ReviewCard item={item} {...listing} />}
    />
  );
};
