import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams } from '../client/types';

/** Goes straight to the last payment of a treatment; answers which step that is. */
export const useSkipComplexJourneySteps = () =>
  useMutation({
    mutationFn: ({ params }: { params: EndpointParams<'skipComplexJourneySteps'> }) =>
      apiClient.post('/api/v3/order_items/:order_item_url/skip_steps', undefined, { params }),
  });
