import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import type { EndpointAnswer } from '@/api/client/types';
import { keptFor } from '@/api/keepPrevious';
import type { ReadOptions } from '@/api/ReadOptions';

const KEPT = 300_000;

type Input = { params: { id?: number }; queryOptions?: ReadOptions<EndpointAnswer<'getSectionFullInfo'>> };

/** What a section of a campaign tells about itself, as HTML. */
export const useSectionFullInfo = ({ params: { id }, queryOptions }: Input) =>
  useQuery({
    queryKey: ['section_full_info', String(id)],
    queryFn: async ({ signal }) =>
      id === undefined ? null : apiClient.get('/api/v3/sections/:id/full_info', { params: { id }, signal }),
    ...keptFor(KEPT),
    ...queryOptions,
  });
