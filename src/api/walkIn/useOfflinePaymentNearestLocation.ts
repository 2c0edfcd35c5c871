import { useQuery } from '@tanstack/react-query';
import { type BranchInput, readBranch } from './readBranch';

/** The branch where the person probably is. */
export const useOfflinePaymentNearestLocation = (input: BranchInput) =>
  useQuery(readBranch('offline_payment_nearest_location', input));
