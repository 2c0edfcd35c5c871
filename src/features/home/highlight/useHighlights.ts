import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { withRecord } from '@/api/withRecord';

/** A campaign's page. */
export const useHighlights = (id: number) =>
  useQuery({
    queryKey: ['highlights', String(id)],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/highlight/:id', { params: { id }, signal })),
    ...keptFor(300_000),
  });
