type Query = { data: unknown; isFetching: boolean; isError: boolean; hasNextPage: boolean };

/**
 * How far the list of meals has come. It is shown whole, as nobody knows where a page's meals belong before the last page
 * is there; after a failure it is shown as far as it came, and nothing more is asked for by itself.
 */
export const feedStep = ({ data, isFetching, isError, hasNextPage }: Query) => {
  if (isFetching) return 'loading';
  if (isError) return data ? 'incomplete' : 'failed';
  if (!data) return 'loading';
  return hasNextPage ? 'next' : 'complete';
};
