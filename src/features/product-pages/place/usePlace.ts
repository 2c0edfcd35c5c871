import { useQuery } from '@tanstack/react-query';
import type { PackagesChoice } from '@/api/catalogue/packageScopes';
import { cacheFor } from '@/api/keepPrevious';
import { keyParts } from '@/api/keyPart';
import { useAuthSession } from '@/api/session/authSession';
import { useUserLocation } from '@/api/session/geolocation';

type Place<Answer> = {
  kind: 'brand' | 'branch';
  id: number;
  choice: PackagesChoice;
  fetchPlace: (queries: PackagesChoice & { user_location?: string }, signal: AbortSignal) => Promise<Answer>;
};

/** A brand or a branch with its packages that match the filters. Loaded again after a sign-in: members have their own coupons. */
export const usePlace = <Answer>({ kind, id, choice, fetchPlace }: Place<Answer>) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: session } = useAuthSession();
  return useQuery({
    queryKey: [
      kind,
      String(id),
      ...keyParts({ ...choice, user_location }, [
        'sort',
        'direction',
        'category_tags',
        'user_location',
        'price_gte',
        'price_lte',
      ]),
      session?.isAuthorized ? 'authorized' : 'unauthorized',
    ],
    queryFn: ({ signal }) => fetchPlace({ ...choice, user_location }, signal),
    enabled: isFetched,
    ...cacheFor(60_000),
  });
};
