import { useQuery } from '@tanstack/react-query';
import type { PackagesChoice } from '@/api/catalogue/packageScopes';
import { apiClient } from '@/api/client/apiClient';
import { usePlace } from '../place/usePlace';

const FRESH = 60_000;

export const useBrand = (id: number, choice: PackagesChoice) =>
  usePlace({
    kind: 'brand',
    id,
    choice,
    read: (queries, signal) => apiClient.get('/api/v3/brands/:id', { params: { id }, queries, signal }),
  });

/** What a brand offers just now, as pictures. */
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
