import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { askerOf } from '../session/asker';
import { withRecord } from '../withRecord';

/** Read at each opening: a cart changes in many ways that these plans don't hear of. */
const ANEW = { staleTime: 0, gcTime: 0 };

/** What can be paid by the month: a package, or the present cart. */
export const useInstallments = (packageId: number | undefined, isWanted: boolean) =>
  useQuery({
    queryKey: packageId ? ['product_installments', String(packageId)] : ['installments'],
    queryFn: ({ signal }) =>
      withRecord(
        packageId
          ? apiClient.get('/api/v3/packages/:id/installments', { params: { id: packageId }, signal })
          : apiClient.get('/api/v3/installments', { queries: askerOf(), signal }),
      ),
    enabled: isWanted,
    ...ANEW,
  });

/** Which plans each package of the cart allows. */
export const useInstallmentsPackages = () =>
  useQuery({
    queryKey: ['installments_packages'],
    queryFn: ({ signal }) => apiClient.get('/api/v3/installments/packages', { queries: askerOf(), signal }),
    ...ANEW,
  });
