import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { useI18n } from '@/base/texts/useI18n';
import { ArticleCard } from '@/catalogue/articles/ArticleCard';

/** The articles on a brand's page. */
export const ArticlesSection = () => {
  const { lang } = useI18n();
  const { data } = useQuery({
    queryKey: ['kit', 'brand', lang],
    queryFn: () => apiClient.get('/api/v3/brands/:id', { params: { id: 2001 } }),
  });
  return data?.data.attributes.articles?.map((article) => <ArticleCard key={article.id} {...article} />);
};
