import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';
import { cartKey } from './cartKey';
import { lookingUp } from './lookingUp';
import { onCartEdited, readCartAgain } from './onCartEdited';

type Input = { params: EndpointParams<'deletePackageCart'>; queries?: EndpointQueries<'deletePackageCart'> };

/** Takes out one unit of a package, or with `selected: false` unticks its line. */
export const useDeletePackageCart = () =>
  useMutation({
    mutationFn: ({ params, queries }: Input) =>
      apiClient.delete('/api/v3/carts/:id/packages/:package_id', undefined, { params, queries, ...lookingUp(params) }),
    onSuccess: (cart, { params, queries }) => onCartEdited(cartKey(params.id, queries), cart),
    onError: readCartAgain,
  });
