import { FlatList, Keyboard } from 'react-native';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { VerticalFlatListLoader } from '@/elements/VerticalFlatListLoader';
import { type SimilarProductActions, SimilarProductCard } from './SimilarProductCard';

type Props = SimilarProductActions & {
  data?: ProductsDataSchema[];
  isLoading?: boolean;
  onRefresh?: () => void;
};

/** What else there is to buy, each with its own way into the cart. */
export const SimilarProductsVerticalFlatList = ({ data = [], isLoading, onRefresh, ...actions }: Props) => {
  if (isLoading) return <VerticalFlatListLoader variant="transparent" />;
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <SimilarProductCard item={item} {...actions} />}
      ListEmptyComponent={<NoContentPlaceholder variant="transparent" onPress={onRefresh} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: 12 }}
      onScrollBeginDrag={Keyboard.dismiss}
    />
  );
};
