import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams } from '../client/types';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';

type Input = {
  params: EndpointParams<'getFreebieImages'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getFreebieImages'>>;
};

const FRESH = 300_000;

/** Pictures of the gift that comes with something bought. */
export const useFreebieImages = ({ params, queryOptions }: Input) =>
  useQuery({
    queryKey: ['freebie_images', params.url],
    queryFn: ({ signal }) => apiClient.get('/api/v3/order_items/:url/freebie_images', { params, signal }),
    ...keptFor(FRESH),
    ...queryOptions,
  });
