import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { itemsOf } from '@/api/itemsOf';
import { useI18n } from '@/base/texts/useI18n';
import { BrandsProductsVerticalFlatList } from '@/catalogue/brands/BrandsProductsVerticalFlatList';
import { PRODUCTS_FILTERS_LIST_HEIGHT } from '@/catalogue/filters/filterHeights';
import { BehindDropdown } from '@/catalogue/filters/ModalDropdown';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { Listing } from '@/catalogue/Listing';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { useAppsFlyerBrandsListView } from '@/events/listEvents';
import { useAppsFlyerSearch } from '@/events/searchEvents';
import { useSearchBrandsFilters, useSearchBrandsList } from './api/useSearchBrandsList';
import { SEARCH_RESULT_TABS_HEIGHT } from './SearchResultTabs';

type Props = { text: string; filters: ListingFilters; listRef: Ref<StickyBarListRef> };

/** The brands whose packages match the search. */
export const SearchResultBrandsListTab = ({ text, filters, listRef }: Props) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const brands = useSearchBrandsList(text, filters.filtersQueries);
  const searchFilters = useSearchBrandsFilters(text, filters.filtersQueriesState);
  const handlers = useProductsFiltersHandlers({ filters, searchFilters });
  const { pages = [] } = brands.data ?? {};
  const data = itemsOf(pages);
  useAppsFlyerSearch(text, data);
  useAppsFlyerBrandsListView({ brands: itemsOf([pages[0]]) });

  const question = {
    context: { type: 'search', data: { name: text } },
    message:
      data.length > 0
        ? i18n.t('prompts.ask_for_search', { name: text })
        : i18n.t('texts.search_not_found_text', { text }),
  };

  return (
    <>
      <BehindDropdown isCovered={handlers.group !== undefined}>
        <Listing name="list_products_search_brands">
          <BrandsProductsVerticalFlatList
            {...refreshableListProps(brands)}
            data={data}
            isLoading={brands.isPending}
            StickyElementComponent={<ProductsFilters hasBadges filters={handlers} />}
            textParam={text}
            scrollListRef={listRef}
          />
        </Listing>
      </BehindDropdown>
      <ProductsFiltersDropdown
        filters={handlers}
        style={{
          top: top + HEADER_NAVIGATION_MIN_HEIGHT + SEARCH_RESULT_TABS_HEIGHT + PRODUCTS_FILTERS_LIST_HEIGHT,
        }}
      />
      <ChatAiButton offset={12} question={question} />
    </>
  );
};
