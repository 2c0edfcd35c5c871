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
  /** A map's own count, of what is in sight. */
  totalFilterCount?: number;
  /** Milliseconds until it fades in, for a page that scrolls first. */
  scrollDelay?: number;
  /** Where its top is: under the bar. */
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

/** The open group of a listing's filters, over the listing. */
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
