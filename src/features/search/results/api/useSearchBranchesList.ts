import { apiClient } from '@/api/client/apiClient';
import { useListingInSight, useListingPages } from '../../listingQueries';

/** The branches that match the text, or whose packages do, page by page. */
export const useSearchBranchesList = (q: string) =>
  useListingPages(['search_branches_list', q], (place, signal) =>
    apiClient.get('/api/v3/search/branches', { queries: { q, ...place }, signal }),
  );

/** The same branches, but only those in the visible part of the map. */
export const useSearchBranchesMap = (q: string, viewport?: string) =>
  useListingInSight(['search_branches_map', q], viewport, (place, signal) =>
    apiClient.get('/api/v3/search/branches', { queries: { q, ...place }, signal }),
  );
