import { useQuery } from '@tanstack/react-query';
import type { PackagesChoice } from '@/api/catalogue/packageScopes';
import { apiClient } from '@/api/client/apiClient';
import { keepPrevious } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { useAuthSession } from '@/api/session/authSession';
import { useUserLocation } from '@/api/session/geolocation';

const FRESH = 60_000;

/** A brand with those of its packages that fit. */
export const useBrand = (id: number, choice: PackagesChoice) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: person } = useAuthSession();
  return useQuery({
    queryKey: [
      'brand',
      String(id),
      keyPart('sort', choice.sort),
      keyPart('direction', choice.direction),
      keyPart('category_tags', choice.category_tags),
      keyPart('user_location', user_location),
      keyPart('price_gte', choice.price_gte),
      keyPart('price_lte', choice.price_lte),
      person?.isAuthorized ? 'authorized' : 'unauthorized',
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/brands/:id', { params: { id }, queries: { ...choice, user_location }, signal }),
    enabled: isFetched,
    placeholderData: keepPrevious,
    staleTime: FRESH,
    gcTime: FRESH,
  });
};

/** What it offers just now, as pictures. */
export const useBrandBanners = (id: number) =>
  useQuery({
    queryKey: ['brand_banners', String(id)],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/brands/:id/banners', {
        params: { id },
        queries: { banner_type: 'shop_carousel' },
        signal,
      }),
    staleTime: FRESH,
    gcTime: FRESH,
  });

/** What it says about itself. */
export const useBrandInfo = (id: number) =>
  useQuery({
    queryKey: ['brand_info', String(id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/brands/:id/brand_info', { params: { id }, signal }),
    staleTime: FRESH,
    gcTime: FRESH,
  });
