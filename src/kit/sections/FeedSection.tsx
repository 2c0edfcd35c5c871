import { useHome } from '@/api/home/useHome';
import { RecommendationsVerticalFlatList } from '@/catalogue/feed/RecommendationsVerticalFlatList';
import { Loader } from '@/elements/Loader';

/** The home's feed of packages, page by page. */
export const FeedSection = () => {
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = useHome();
  if (!data) return <Loader />;
  return (
    <RecommendationsVerticalFlatList
      pages={data.pages}
      isRefetching={isFetchingNextPage}
      onEndReached={() => hasNextPage && !isFetchingNextPage && fetchNextPage()}
    />
  );
};
