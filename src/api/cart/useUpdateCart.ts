import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointBody, EndpointQueries } from '../client/types';
import { cartKey } from './cartKey';
import { showCart } from './onCartEdited';

type Input = { data: EndpointBody<'updateCart'>; queries?: EndpointQueries<'updateCart'> };

/** Merges a guest's cart into that of the member they turned out to be. The answer has a new slug. */
export const useUpdateCart = () =>
  useMutation({
    mutationFn: ({ data, queries }: Input) => apiClient.put('/api/v3/current_cart', data, { queries }),
    onSuccess: (cart, { data: { cart_url, device_id }, queries }) =>
      showCart(cartKey(cart_url, { device_id, ...queries }), cart),
  });
