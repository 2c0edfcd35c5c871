import { queryClient } from '../queryClient';
import { offlinePaymentKey } from './offlinePaymentKey';

/** A screen that shows this bill reads it again. */
export const invalidateOfflinePayment = ({ params: { id } }: { params: { id?: number } }) =>
  queryClient.invalidateQueries({ queryKey: offlinePaymentKey(id) });
