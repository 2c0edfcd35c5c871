import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { OfflineAppointmentItemCreateData } from './schemas';

/** Asks a branch for a visit with a walk-in coupon. */
export const useOfflineReservationItemCreate = () =>
  useMutation({
    mutationFn: ({ data }: { data: OfflineAppointmentItemCreateData }) =>
      apiClient.post('/api/v3/appointment_questionnaires', data, { findDone: 'nowhere' }),
  });
