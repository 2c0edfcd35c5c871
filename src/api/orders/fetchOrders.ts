import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { orIfNotFound } from '../client/orIfNotFound';
import type { EndpointQueries } from '../client/types';

/** A page of the member's orders. Without any orders the answer may be empty. One that lacks only the list is incomplete. */
export const fetchOrders = async (queries: EndpointQueries<'getOrders'> = {}, signal?: AbortSignal) => {
  const { data, meta } = await orIfNotFound(apiClient.get('/api/v3/orders', { queries, signal }), {});
  if (!data && meta) throw new ApiRequestError({ alias: 'getOrders' });
  return { data: data ?? [], meta };
};
