import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { orIfNotFound } from '../client/orIfNotFound';
import type { EndpointQueries } from '../client/types';

/** A page of what a member has bought. Only an answer with nothing at all in it may lack the list. */
export const fetchOrders = async (queries: EndpointQueries<'getOrders'> = {}, signal?: AbortSignal) => {
  const { data, meta } = await orIfNotFound(apiClient.get('/api/v3/orders', { queries, signal }), {});
  if (!data && meta) throw new ApiRequestError({ alias: 'getOrders' });
  return { data: data ?? [], meta };
};
