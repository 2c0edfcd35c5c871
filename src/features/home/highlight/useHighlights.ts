/*
 * Fetches a campaign by id through a cached query, whose signal is handed to the request so that
 * it can be cancelled.
 */
import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { requireRecord } from '@/api/requireRecord';

/** Loads one campaign. */
export const useHighlights = (id: number) =>
  useQuery({
    queryKey: ['highlights', String(id)],
    queryFn: ({ signal }) => requireRecord(apiClient.get('/api/v3/highlight/:id', { params: { id }, signal })),
    ...cacheFor(300_000),
  });
