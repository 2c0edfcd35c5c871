import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { VerticalList, type VerticalListProps } from '../VerticalList';
import { ProductCard, type ProductListing } from './ProductCard';

type Props = VerticalListProps<ProductsDataSchema> & ProductListing;

export const ProductsVerticalFlatList = ({
  analyticsListId,
  analyticsListName,
  autoPlay,
  skipNavigation,
  productImageRadius,
  ...list
}: Props) => {
  const listing = { analyticsListId, analyticsListName, autoPlay, skipNavigation, productImageRadius };
  return (
    <VerticalList {...list} keyOf={({ id }) => id} renderItem={(item) => <ProductCard item={item} {...listing} />} />
  );
};
