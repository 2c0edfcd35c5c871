import type { StyleProp, ViewStyle } from 'react-native';
import { FilterOptionsList } from './FilterOptionsList';
import { ModalDropdown } from './ModalDropdown';
import { PriceSlider } from './PriceSlider';
import { ProductsFiltersActions } from './ProductsFiltersActions';
import { ProductsFiltersSortList } from './ProductsFiltersSortList';
import { ProductsOthersFiltersList } from './ProductsOthersFiltersList';
import type { ProductsFiltersHandlers } from './useProductsFiltersHandlers';

type Props = {
  filters: ProductsFiltersHandlers;
  /** On a map: the number of results in the visible area. */
  totalFilterCount?: number;
  /** Delay of the fade-in in milliseconds, for pages that scroll first. */
  scrollDelay?: number;
  /** Positions the top below the filter bar. */
  style: StyleProp<ViewStyle>;
};

const OpenGroup = ({ filters }: { filters: ProductsFiltersHandlers }) => {
  const { group, offered, queries, pick } = filters;
  if (group === 'sort') return <ProductsFiltersSortList filters={filters} />;
  if (group === 'price') return <PriceSlider {...filters.priceRange} onChange={filters.dragPrice} />;
  if (group === 'others') return <ProductsOthersFiltersList filters={filters} />;
  return (
    <FilterOptionsList
      options={offered?.filter_by.category_tags?.filter_items ?? []}
      chosen={queries.category_tags}
      onChange={(category_tags) => pick({ category_tags })}
    />
  );
};

/** The open filter group, as a dropdown over the listing. */
export const ProductsFiltersDropdown = ({ filters, totalFilterCount, scrollDelay, style }: Props) => {
  const { group } = filters;
  return (
    <ModalDropdown
      isVisible={group !== undefined}
      fullHeight={group === 'others'}
      delay={scrollDelay}
      style={style}
      onPressOutSide={filters.close}
      ListFooterComponent={
        group !== 'sort' && (
          <ProductsFiltersActions
            totalCount={totalFilterCount || filters.totalCount}
            isCounting={filters.isCounting}
            onPressReset={filters.reset}
            onPressConfirm={filters.confirm}
          />
        )
      }
    >
      <OpenGroup filters={filters} />
    </ModalDropdown>
  );
};
