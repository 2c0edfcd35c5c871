import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams } from '../client/types';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';

type Input = { params: EndpointParams<'getOrderItem'>; queryOptions?: ReadOptions<EndpointAnswer<'getOrderItem'>> };

/** Something bought, by its slug. Banks and clinics change it at any time, so no screen shows what another one read. */
export const useOrderItem = ({ params, queryOptions }: Input) =>
  useQuery({
    queryKey: ['order_item', params.id],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/order_items/:id', { params, signal })),
    ...keptFor(0),
    ...queryOptions,
  });
