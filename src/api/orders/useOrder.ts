import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams } from '../client/types';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';

type Input = { params: EndpointParams<'getOrder'>; queryOptions?: ReadOptions<EndpointAnswer<'getOrder'>> };

/** One order by its slug, read afresh by every screen that shows it and kept by none. */
export const useOrder = ({ params, queryOptions }: Input) =>
  useQuery({
    queryKey: ['order', params.id],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/orders/:id', { params, signal })),
    ...keptFor(0),
    ...queryOptions,
  });
