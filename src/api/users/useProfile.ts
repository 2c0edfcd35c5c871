import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams } from '../client/types';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';

type Input = { params: EndpointParams<'getUser'>; queryOptions?: ReadOptions<EndpointAnswer<'getUser'>> };

/**
 * The signed-in person's own record, read afresh by every screen that shows it and kept by none. Another id is another
 * person, so the record before it is never shown while the new one loads.
 */
export const useProfile = ({ params, queryOptions }: Input) =>
  useQuery({
    queryKey: ['profile', String(params.id)],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/users/:id', { params, signal })),
    staleTime: 0,
    gcTime: 0,
    ...queryOptions,
  });
