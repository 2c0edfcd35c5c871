/*
 * Builds the cached reads for the step between choosing a package and putting it into the cart.
 * Each hook takes path params, `queries` where the endpoint has them, and optional read options.
 * The values a request depends on go into its query key, so another package, cart or position gets
 * a cache entry of its own. Cache times are spread before `queryOptions`, so a caller's settings
 * win over them.
 */
import { type QueryFunctionContext, useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams, EndpointQueries } from '../client/types';
import { keepPrevious } from '../keepPrevious';
import { keyPart } from '../keyPart';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';

/** What the way into the cart asks about a package. */

const FRESH = { staleTime: 120_000, gcTime: 120_000 };
/**
 * Milliseconds, like `FRESH`. A list that mounts 10 s after the first check reuses its answer; at
 * 20 s the answer counts as stale, and a new mount asks again under the query library's defaults.
 */
const SOON_OLD = { staleTime: 15_000, gcTime: 15_000 };

/**
 * Narrows `Input` to the endpoints read here. A new hook needs its alias in this union before
 * `Input` accepts it.
 */
type Alias =
  | 'getProductOptions'
  | 'getProductOptionInfo'
  | 'getRemovedProductOptions'
  | 'getProductCartBranches'
  | 'getProductCartRelatedProducts';

/**
 * An endpoint whose queries type is undefined leaves `queries` out of its input; otherwise the key
 * must be passed. A type that only includes undefined still demands the key, though its value may
 * then be undefined, which is why some hooks read `queries?.`.
 */
type Input<A extends Alias> = {
  params: EndpointParams<A>;
  queryOptions?: ReadOptions<EndpointAnswer<A>>;
} & (EndpointQueries<A> extends undefined ? object : { queries: EndpointQueries<A> });

/** The add-ons to choose from. Those of another package are never shown in their place. */
export const useProductOptions = ({ params, queryOptions }: Input<'getProductOptions'>) =>
  useQuery({
    queryKey: [keyPart('id', params.id)],
    // The library aborts `signal` when the last component using this query unmounts, so it has to
    // be handed on for the request to be cancellable.
    queryFn: ({ signal }) => apiClient.get('/api/v3/packages/:id/package_addons', { params, signal }),
    ...FRESH,
    ...queryOptions,
  });

/**
 * The key needs both ids: add-on 3 of package 7 and add-on 3 of package 8 are separate requests
 * and must not share an entry.
 */
export const useProductOptionInfo = ({ params, queryOptions }: Input<'getProductOptionInfo'>) =>
  useQuery({
    queryKey: [keyPart('package_id', params.package_id), keyPart('id', params.id)],
    // `withRecord` receives the pending request, not its answer. What it resolves to is what gets
    // cached, and a rejection from it becomes the query's error.
    queryFn: ({ signal }) =>
      withRecord(apiClient.get('/api/v3/packages/:package_id/package_addons/:id', { params, signal })),
    ...FRESH,
    ...queryOptions,
  });

/** The packages of a cart that lost add-ons. */
export const useRemovedProductOptions = ({ params, queries, queryOptions }: Input<'getRemovedProductOptions'>) =>
  useQuery({
    queryKey: removedOptionsKey(params.cart_url, queries),
    // Each value sent here is also in `removedOptionsKey`. A query value added to the request but
    // not to the key would let two different requests share one answer.
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/carts/:cart_url/removed_package_addons', { params, queries, signal }),
    ...FRESH,
    ...queryOptions,
  });

/**
 * Tolerates missing `queries`, so a cart asked for without a device or position still gets a key.
 * The order of the parts matters, because keys are compared by position.
 */
const removedOptionsKey = (cart: string, queries: EndpointQueries<'getRemovedProductOptions'>) => [
  keyPart('cart_url', cart),
  keyPart('device_id', queries?.device_id),
  keyPart('user_location', queries?.user_location),
];

/** Where the package can be had. */
export const useProductCartBranches = ({ params, queries, queryOptions }: Input<'getProductCartBranches'>) =>
  useQuery({
    queryKey: ['product_cart_branches', keyPart('id', params.id), keyPart('user_location', queries?.user_location)],
    // A changed `user_location` starts a new cache entry. `placeholderData` only fills the gap
    // while that entry loads and is not stored in it.
    queryFn: ({ signal }) => apiClient.get('/api/v3/packages/:id/locations', { params, queries, signal }),
    placeholderData: keepPrevious,
    ...FRESH,
    ...queryOptions,
  });

/** What else people buy at the same branch: one question for whoever looks whether there is any, and for the list. */
export const relatedProducts = ({ params, queries }: Input<'getProductCartRelatedProducts'>) => ({
  queryKey: [
    'product_cart_related_products',
    keyPart('id', params.id),
    keyPart('cart_url', queries.cart_url),
    keyPart('location_id', queries.location_id),
  ],
  // The context type is spelled out because this object is built outside `useQuery`, where nothing
  // would infer the type of `signal`.
  queryFn: ({ signal }: QueryFunctionContext) =>
    apiClient.get('/api/v3/packages/:id/related_packages', { params, queries, signal }),
  ...SOON_OLD,
});

/**
 * `relatedProducts` ignores `queryOptions`; they are added here, after the shared part. One
 * caller's options therefore don't leak to others that use the same key and cached answer.
 */
export const useProductCartRelatedProducts = (input: Input<'getProductCartRelatedProducts'>) =>
  useQuery({ ...relatedProducts(input), ...input.queryOptions });
