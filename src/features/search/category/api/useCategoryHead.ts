import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { itemsOf } from '@/api/itemsOf';
import type { Category } from './listingKeys';

const CACHE_MS = 60_000;
const BANNERS_CACHE_MS = 300_000;

const useBanners = ({ id, isTag }: Category, banner_type: 'carousel' | 'product_feed', isWanted = true) =>
  useQuery({
    queryKey: ['category_brands_banners', String(id), banner_type],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/shopping_pages/:id/banners', { params: { id }, queries: { banner_type }, signal }),
    enabled: isWanted && !isTag,
    staleTime: BANNERS_CACHE_MS,
    gcTime: BANNERS_CACHE_MS,
  });

/** The tags, brands and banners around a category's listing. A single tag has none, so nothing is fetched for it. */
export const useCategoryHead = (category: Category, { hasCarousel = true } = {}) => {
  const { id, isTag } = category;
  const settings = { enabled: !isTag, staleTime: CACHE_MS, gcTime: CACHE_MS };
  const tags = useQuery({
    queryKey: ['category_brands_tags', String(id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/shopping_pages/:id/tags', { params: { id }, signal }),
    ...settings,
  });
  const selectedBrands = useQuery({
    queryKey: ['category_brands_selected_brands', String(id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/shopping_pages/:id/selected_brands', { params: { id }, signal }),
    ...settings,
  });
  const carousel = useBanners(category, 'carousel', hasCarousel);
  const feed = useBanners(category, 'product_feed');
  return {
    tags: itemsOf([tags.data]),
    selectedBrands: itemsOf([selectedBrands.data]),
    carouselBanners: itemsOf([carousel.data]),
    feedBanners: itemsOf([feed.data]),
    isLoading: [tags, selectedBrands, carousel, feed].some((query) => query.isLoading),
  };
};
