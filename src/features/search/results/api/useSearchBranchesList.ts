import { apiClient } from '@/api/client/apiClient';
import { useListingInSight, useListingPages } from '../../listingQueries';

/** The branches that fit the text or offer what does, page by page. */
export const useSearchBranchesList = (q: string) =>
  useListingPages(['search_branches_list', q], (place, signal) =>
    apiClient.get('/api/v3/search/branches', { queries: { q, ...place }, signal }),
  );

/** Those of them that are in sight. */
export const useSearchBranchesMap = (q: string, viewport?: string) =>
  useListingInSight(['search_branches_map', q], viewport, (place, signal) =>
    apiClient.get('/api/v3/search/branches', { queries: { q, ...place }, signal }),
  );
