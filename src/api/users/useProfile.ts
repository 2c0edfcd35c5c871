import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer } from '../client/types';
import type { ReadOptions } from '../ReadOptions';
import { requireRecord } from '../requireRecord';
import { useAuthSession } from '../session/authSession';

/**
 * The signed-in member's profile, loaded again by each screen that shows it. Doesn't use `keepPrevious`: another id
 * is another member.
 */
export const useProfile = ({ enabled = true, ...options }: ReadOptions<EndpointAnswer<'getUser'>> = {}) => {
  const { data: session } = useAuthSession();
  const id = Number(session?.id) || 0;
  return useQuery({
    queryKey: ['profile', String(id)],
    queryFn: ({ signal }) => requireRecord(apiClient.get('/api/v3/users/:id', { params: { id }, signal })),
    staleTime: 0,
    gcTime: 0,
    ...options,
    enabled: enabled && id > 0,
  });
};
