import { queryOptions, useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointQueries } from '../client/types';
import { keepPrevious } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { requireRecord } from '../requireRecord';
import { useUserLocation } from '../session/geolocation';

/** The queries that are needed to put a package into the cart. */

const CACHE_OPTIONS = { staleTime: 120_000, gcTime: 120_000 };
const SHORT_CACHE_OPTIONS = { staleTime: 15_000, gcTime: 15_000 };

/** The add-ons to choose from. Doesn't use `keepPrevious`: another package's add-ons must never be shown. */
export const useProductOptions = (id: number, isFresh = false) =>
  useQuery({
    queryKey: ['product_options', keyPart('id', id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/packages/:id/package_addons', { params: { id }, signal }),
    ...CACHE_OPTIONS,
    ...(isFresh && { staleTime: 0 }),
  });

/** The description of an add-on. Nothing is loaded for the id 0. */
export const useProductOptionInfo = (package_id: number, id: number) =>
  useQuery({
    queryKey: ['product_option_info', keyPart('package_id', package_id), keyPart('id', id)],
    queryFn: ({ signal }) =>
      requireRecord(
        apiClient.get('/api/v3/packages/:package_id/package_addons/:id', { params: { package_id, id }, signal }),
      ),
    enabled: id !== 0,
    ...CACHE_OPTIONS,
  });

/** The cart's packages whose chosen add-ons were withdrawn. Loaded again each time. */
export const useRemovedProductOptions = (
  cart_url: string,
  queries: EndpointQueries<'getRemovedProductOptions'>,
  enabled: boolean,
) =>
  useQuery({
    queryKey: [
      'removed_product_options',
      keyPart('cart_url', cart_url),
      keyPart('device_id', queries.device_id),
      keyPart('user_location', queries.user_location),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/carts/:cart_url/removed_package_addons', { params: { cart_url }, queries, signal }),
    enabled,
    ...CACHE_OPTIONS,
    staleTime: 0,
  });

/** The branches that offer a package, with distances if the position is known. */
export const useProductCartBranches = (id: number, enabled = true) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: ['product_cart_branches', keyPart('id', id), keyPart('user_location', user_location)],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/packages/:id/locations', { params: { id }, queries: { user_location }, signal }),
    placeholderData: keepPrevious,
    enabled: enabled && isFetched,
    ...CACHE_OPTIONS,
  });
};

/** Other packages that people buy at the same branch. Used both to check whether there is anything, and for the list itself. */
export const relatedProductsQuery = (id: number, cart_url: string, location_id: number) =>
  queryOptions({
    queryKey: [
      'product_cart_related_products',
      keyPart('id', id),
      keyPart('cart_url', cart_url),
      keyPart('location_id', location_id),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/packages/:id/related_packages', {
        params: { id },
        queries: { cart_url, location_id },
        signal,
      }),
    ...SHORT_CACHE_OPTIONS,
  });
