type Endless = {
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage: () => unknown;
  isLoadingError: boolean;
  refetch: () => unknown;
};

/** The props that an infinite list gets from its query. */
export const infiniteListProps = ({
  hasNextPage,
  isFetchingNextPage,
  isFetchNextPageError,
  fetchNextPage,
  ...all
}: Endless) => ({
  /** The next page is being loaded. */
  isRefetching: isFetchingNextPage,
  onEndReached: () => {
    if (hasNextPage && !isFetchingNextPage) fetchNextPage();
  },
  /** Set if the next page failed: the list then offers a retry at its end. */
  onRetryNext: isFetchNextPageError ? () => fetchNextPage() : undefined,
  /** Set if nothing could be loaded: that doesn't mean that the list is empty. */
  onRetryAll: all.isLoadingError ? () => all.refetch() : undefined,
});

/** The same props for list components, where all of them are optional. */
export type InfiniteListProps = Partial<ReturnType<typeof infiniteListProps>>;

/** The same for a list that also shows when it is refetched. */
export const refreshableListProps = (query: Endless & { isRefetching: boolean }) => ({
  ...infiniteListProps(query),
  isRefetching: query.isFetchingNextPage || query.isRefetching,
});
