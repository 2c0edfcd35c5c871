type Endless = {
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage: () => unknown;
  isLoadingError: boolean;
  refetch: () => unknown;
};

/** What a list that goes on needs of its query. */
export const infiniteListProps = ({
  hasNextPage,
  isFetchingNextPage,
  isFetchNextPageError,
  fetchNextPage,
  ...all
}: Endless) => ({
  /** Another page is on its way. */
  isRefetching: isFetchingNextPage,
  onEndReached: () => {
    if (hasNextPage && !isFetchingNextPage) fetchNextPage();
  },
  /** The next page didn't come: the list offers another try at its foot. */
  onRetryNext: isFetchNextPageError ? () => fetchNextPage() : undefined,
  /** Nothing came at all, which doesn't say that there is nothing. */
  onRetryAll: all.isLoadingError ? () => all.refetch() : undefined,
});

/** As lists take it. */
export type InfiniteListProps = Partial<ReturnType<typeof infiniteListProps>>;

/** The same for a list that also shows when it is read anew. */
export const refreshableListProps = (query: Endless & { isRefetching: boolean }) => ({
  ...infiniteListProps(query),
  isRefetching: query.isFetchingNextPage || query.isRefetching,
});
