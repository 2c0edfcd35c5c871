import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { requireRecord } from '../requireRecord';
import { guestParams } from '../session/guestParams';

/** Read at each opening: a cart changes in many ways that these plans don't hear of. */
const NO_CACHE = { staleTime: 0, gcTime: 0 };

/** What can be paid by the month: a package, or the present cart. */
export const useInstallments = (packageId: number | undefined, isWanted: boolean) =>
  useQuery({
    queryKey: packageId ? ['product_installments', String(packageId)] : ['installments'],
    queryFn: ({ signal }) =>
      requireRecord(
        packageId
          ? apiClient.get('/api/v3/packages/:id/installments', { params: { id: packageId }, signal })
          : apiClient.get('/api/v3/installments', { queries: guestParams(), signal }),
      ),
    enabled: isWanted,
    ...NO_CACHE,
  });

/** Which plans each package of the cart allows. */
export const useInstallmentsPackages = () =>
  useQuery({
    queryKey: ['installments_packages'],
    queryFn: ({ signal }) => apiClient.get('/api/v3/installments/packages', { queries: guestParams(), signal }),
    ...NO_CACHE,
  });
