import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';

/** All of the shop's categories with their groups and tags, and all its clinics. */
export const useCategories = () =>
  useQuery({
    queryKey: ['categories'],
    queryFn: ({ signal }) => apiClient.get('/api/v3/categories', { signal }),
    ...cacheFor(300_000),
  });
