import { View } from 'react-native';
import { ButtonFilterCheckbox } from '@/elements/inputs/ButtonFilterCheckbox';
import { nextSort } from './nextSort';
import type { ProductsFiltersHandlers } from './useProductsFiltersHandlers';

/** The sort options. A choice applies at once, without a confirm button. */
export const ProductsFiltersSortList = ({ filters }: { filters: ProductsFiltersHandlers }) => {
  const { queries, offered, apply } = filters;
  const items = offered?.sort?.filter_items ?? [];
  const direction = queries.direction ? (queries.direction === 'desc' ? 'desc' : 'asc') : undefined;
  return (
    <View style={{ paddingTop: 8 }}>
      {items.map(({ type, name }, index) => (
        <ButtonFilterCheckbox
          key={type}
          text={name}
          checked={queries.sort === type}
          sort={direction}
          last={index === items.length - 1}
          onPress={() => apply(nextSort(type, queries))}
        />
      ))}
    </View>
  );
};
