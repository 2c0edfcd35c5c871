import { useQuery } from '@tanstack/react-query';
import type { BrandResponse } from '@/api/brands/schemas';
import type { PackagesChoice } from '@/api/catalogue/packageScopes';
import { apiClient } from '@/api/client/apiClient';
import { requireRecord } from '@/api/requireRecord';
import { usePlace } from '../place/usePlace';

const CACHE_MS = 60_000;

/** Puts empty parts in place of missing ones. */
const withParts = ({ data }: BrandResponse) => {
  const { attributes } = data;
  return {
    data: {
      ...data,
      attributes: {
        ...attributes,
        media: attributes.media ?? {},
        brand_options: attributes.brand_options ?? [],
        review_rate: attributes.review_rate ?? {},
        branches: attributes.branches ?? {},
        packages: attributes.packages ?? [],
        reviews: { ...attributes.reviews, reviews: attributes.reviews?.reviews ?? [] },
        articles: attributes.articles ?? [],
      },
    },
  };
};

/** A brand with all of its parts, which may be empty. */
export type Brand = ReturnType<typeof withParts>['data'];

export const useBrand = (id: number, choice: PackagesChoice) =>
  usePlace({
    kind: 'brand',
    id,
    choice,
    fetchPlace: async (queries, signal) =>
      withParts(await requireRecord(apiClient.get('/api/v3/brands/:id', { params: { id }, queries, signal }))),
  });

/** The banners of a brand's current campaigns. */
export const useBrandBanners = (id: number) =>
  useQuery({
    queryKey: ['brand_banners', String(id)],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/brands/:id/banners', {
        params: { id },
        queries: { banner_type: 'shop_carousel' },
        signal,
      }),
    staleTime: CACHE_MS,
    gcTime: CACHE_MS,
  });

/** A brand's full description. */
export const useBrandInfo = (id: number) =>
  useQuery({
    queryKey: ['brand_info', String(id)],
    queryFn: ({ signal }) => requireRecord(apiClient.get('/api/v3/brands/:id/brand_info', { params: { id }, signal })),
    staleTime: CACHE_MS,
    gcTime: CACHE_MS,
  });
