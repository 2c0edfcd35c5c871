import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';
import { withRecord } from '../withRecord';
import { cartKey } from './cartKey';
import { onCartEdited, readCartAgain } from './onCartEdited';

type Input = { params: EndpointParams<'updateBrandCart'>; queries?: EndpointQueries<'updateBrandCart'> };

/** Ticks or unticks all lines of a brand. */
export const useUpdateBrandCart = () =>
  useMutation({
    mutationFn: ({ params, queries }: Input) =>
      withRecord(apiClient.put('/api/v3/carts/:id/brands/:brand_id', undefined, { params, queries }), 'brands'),
    onSuccess: (cart, { params, queries }) => onCartEdited(cartKey(params.id, queries), cart),
    onError: readCartAgain,
  });
