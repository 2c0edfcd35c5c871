/*
 * Loads the reviews of a brand or of a package as an endless list. Until the owner is known,
 * `skipToken` keeps the query from running.
 */
import { skipToken, useInfiniteQuery } from '@tanstack/react-query';
import type { BranchOwner } from '@/api/branches/useAvailableBranches';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';

/**
 * All of these fields are sent to the server, so a new one must also go into `queryKey`, or
 * different lists would share one cache entry.
 */
type Wanted = { sort: 'usefulness' | 'created_at'; selected_review_id?: number; review_type?: string };

/** Reviews, page by page. The selected review comes first. */
export const useReviews = (owner: BranchOwner | undefined, wanted: Wanted) =>
  useInfiniteQuery({
    queryKey: [
      'reviews',
      JSON.stringify(owner ?? null),
      keyPart('selected_review_id', wanted.selected_review_id),
      wanted.sort,
      keyPart('review_type', wanted.review_type),
    ],
    queryFn: owner
      ? ({ pageParam: page, signal }) => {
          const queries = { ...wanted, page };
          return 'brand' in owner
            ? apiClient.get('/api/v3/brands/:id/reviews', { params: { id: owner.brand }, queries, signal })
            : apiClient.get('/api/v3/packages/:id/package_reviews', { params: { id: owner.package }, queries, signal });
        }
      : skipToken,
    initialPageParam: 1,
    // The list ends when this gives `undefined` or `null`.
    getNextPageParam: ({ meta }) => meta?.next_page,
    ...cacheFor(60_000),
  });
