import type { ProductArticleDataSchema } from '@/api/brands/schemas';
import { VerticalList, type VerticalListProps } from '../VerticalList';
import { ArticleCard } from './ArticleCard';

type Props = VerticalListProps<ProductArticleDataSchema> & { skipNavigation?: boolean };

export const ArticlesVerticalFlatList = ({ skipNavigation, ...list }: Props) => (
  <VerticalList
    {...list}
    keyOf={({ id }) => String(id)}
    renderItem={(item) => <ArticleCard item={item} skipNavigation={skipNavigation} />}
  />
);
