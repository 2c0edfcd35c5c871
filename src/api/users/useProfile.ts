import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer } from '../client/types';
import type { ReadOptions } from '../ReadOptions';
import { requireRecord } from '../requireRecord';
import { useAuthSession } from '../session/authSession';

/**
 * The signed-in person's own record, read afresh by every screen that shows it and kept by none. Another id is another
 * person, so the record before it is never shown while the new one loads.
 */
export const useProfile = ({ enabled = true, ...options }: ReadOptions<EndpointAnswer<'getUser'>> = {}) => {
  const { data: person } = useAuthSession();
  const id = Number(person?.id) || 0;
  return useQuery({
    queryKey: ['profile', String(id)],
    queryFn: ({ signal }) => requireRecord(apiClient.get('/api/v3/users/:id', { params: { id }, signal })),
    staleTime: 0,
    gcTime: 0,
    ...options,
    enabled: enabled && id > 0,
  });
};
