import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointBody } from '../client/types';

export const useCreateCart = () =>
  useMutation({
    mutationFn: ({ data }: { data: EndpointBody<'createCart'> }) => apiClient.post('/api/v3/carts', data),
  });
