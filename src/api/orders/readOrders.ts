import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { orNone } from '../client/orNone';
import type { EndpointQueries } from '../client/types';

/** A page of what a member has bought. Only an answer with nothing at all in it may lack the list. */
export const readOrders = async (queries: EndpointQueries<'getOrders'> = {}, signal?: AbortSignal) => {
  const { data, meta } = await orNone(apiClient.get('/api/v3/orders', { queries, signal }), {});
  if (!data && meta) throw new ApiRequestError({ alias: 'getOrders' });
  return { data: data ?? [], meta };
};
