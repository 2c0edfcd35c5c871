import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams, EndpointQueries } from '../client/types';
import { keptFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import type { ReadOptions } from '../ReadOptions';

type Input = {
  params: EndpointParams<'getCartQuantity'>;
  queries?: EndpointQueries<'getCartQuantity'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getCartQuantity'>>;
};

/** How many things a cart holds. */
export const useCartQuantity = ({ params, queries, queryOptions }: Input) =>
  useQuery({
    queryKey: ['cart_quantity', keyPart('url', params.url), keyPart('device_id', queries?.device_id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/carts/:url/quantity', { params, queries, signal }),
    ...keptFor(0),
    ...queryOptions,
  });
