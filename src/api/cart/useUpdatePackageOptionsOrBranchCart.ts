import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointBody, EndpointParams, EndpointQueries } from '../client/types';

type Input = {
  data?: EndpointBody<'updatePackageOptionsOrBranchCart'>;
  params: EndpointParams<'updatePackageOptionsOrBranchCart'>;
  queries?: EndpointQueries<'updatePackageOptionsOrBranchCart'>;
};

/** Sets a line's add-ons or its branch. Whoever shows the cart reads it again. */
export const useUpdatePackageOptionsOrBranchCart = () =>
  useMutation({
    mutationFn: ({ data, params, queries }: Input) =>
      apiClient.put('/api/v3/carts/:id/carts_packages/:package_id', data, { params, queries }),
  });
