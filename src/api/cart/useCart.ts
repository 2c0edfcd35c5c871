import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams, EndpointQueries } from '../client/types';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';
import { cartKey } from './cartKey';

type Input = {
  params: EndpointParams<'getCart'>;
  queries?: EndpointQueries<'getCart'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getCart'>>;
};

/** A cart, read afresh by every screen that shows it and kept by none. */
export const useCart = ({ params, queries, queryOptions }: Input) =>
  useQuery({
    queryKey: cartKey(params.id, queries),
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/carts/:id', { params, queries, signal }), 'brands'),
    ...keptFor(0),
    ...queryOptions,
  });
