import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { useI18n } from '@/base/texts/useI18n';
import { ArticlesVerticalFlatList } from '@/catalogue/articles/ArticlesVerticalFlatList';

/** What the shop's site writes about a brand's field. */
export const ArticlesSection = () => {
  const { lang } = useI18n();
  const { data, isLoading, refetch } = useQuery({
    queryKey: ['kit', 'brand', lang],
    queryFn: () => apiClient.get('/api/v3/brands/:id', { params: { id: 2001 } }),
  });
  return (
    <ArticlesVerticalFlatList data={data?.data.attributes.articles ?? []} isLoading={isLoading} onRefresh={refetch} />
  );
};
