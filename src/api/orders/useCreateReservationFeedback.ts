import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams } from '../client/types';

/** Tells the shop that a provider's contact details are wrong. */
export const useCreateReservationFeedback = () =>
  useMutation({
    mutationFn: ({ params }: { params: EndpointParams<'createReservationFeedback'> }) =>
      apiClient.post('/api/v3/order_items/:id/appointment/feedback', undefined, { params }),
  });
