import { useQuery } from '@tanstack/react-query';
import { MINUTE } from '@/base/time/units';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { requireRecord } from '../requireRecord';
import { guestParams } from '../session/guestParams';

/** The cart's plans are loaded at each opening: many changes of a cart don't invalidate these queries. */
const NO_CACHE = { staleTime: 0, gcTime: 0 };

/** The installment plans for a package, or without `packageId` for the current cart. */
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
    ...(packageId ? cacheFor(5 * MINUTE) : NO_CACHE),
  });

/** The installment plans that each package in the cart allows. */
export const useInstallmentsPackages = () =>
  useQuery({
    queryKey: ['installments_packages'],
    queryFn: ({ signal }) => apiClient.get('/api/v3/installments/packages', { queries: guestParams(), signal }),
    ...NO_CACHE,
  });
