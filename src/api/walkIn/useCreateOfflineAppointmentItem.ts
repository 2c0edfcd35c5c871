import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointQueries } from '../client/types';

/** The person has claimed a walk-in coupon and will make an appointment later. */
export const useCreateOfflineAppointmentItem = () =>
  useMutation({
    mutationFn: ({ queries }: { queries: EndpointQueries<'createOfflineAppointmentItem'> }) =>
      apiClient.post('/api/v3/appointment_questionnaires/book_clinic', undefined, { queries }),
  });
