import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';

type Input = { params: EndpointParams<'getCart'>; queries?: EndpointQueries<'getCart'> };

/** Whether a remembered cart is still there: `isCartGone` tells from the error when it is not. */
export const useCheckCart = () =>
  useMutation({
    mutationFn: ({ params, queries }: Input) => apiClient.get('/api/v3/carts/:id', { params, queries }),
  });
