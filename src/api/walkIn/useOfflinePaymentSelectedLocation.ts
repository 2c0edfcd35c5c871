import { useQuery } from '@tanstack/react-query';
import { type BranchInput, readBranch } from './readBranch';

/** The branch that was chosen. */
export const useOfflinePaymentSelectedLocation = (input: BranchInput) =>
  useQuery(readBranch('offline_payment_selected_location', input));
