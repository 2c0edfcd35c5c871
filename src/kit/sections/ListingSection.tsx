import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { itemsOf } from '@/api/itemsOf';
import { keepPrevious } from '@/api/keepPrevious';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { BrandsProductsVerticalFlatList } from '@/catalogue/brands/BrandsProductsVerticalFlatList';
import { PRODUCTS_FILTERS_LIST_HEIGHT } from '@/catalogue/filters/filterHeights';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import { useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { ProductCard } from '@/catalogue/products/ProductCard';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { VerticalList } from '@/catalogue/VerticalList';
import { Button } from '@/elements/Button';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { infiniteListProps } from '@/elements/lists/infiniteListProps';
import { colors } from '@/elements/theme';
import { PressOutsideProvider } from '@/elements/windows/PressOutside';

const BRAND = 2001;

const useSearch = (q: string, filters: FiltersQueries) => {
  const { lang } = useI18n();
  const { userLocation: user_location } = useUserLocation();
  return useInfiniteQuery({
    queryKey: ['kit', 'listing', lang, q, filters, user_location],
    queryFn: ({ pageParam: page }) =>
      apiClient.get('/api/v3/search/products', { queries: { q, page, user_location, ...filters } }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    placeholderData: keepPrevious,
  });
};

/** How long the page scrolls until the bar is at its top. */
const SCROLL_MS = 200;

/** The filters of a category's page: it scrolls before a filter opens, and before a choice is applied. */
const useFilters = (q: string, list: RefObject<StickyBarListRef | null>) => {
  const { lang } = useI18n();
  const [queryParam, setQueryParam] = useState('');
  const queries = useFiltersQueries({
    queryParam,
    onChangeQueries: (query) => {
      list.current?.showFirst();
      setTimeout(() => setQueryParam(query), SCROLL_MS);
    },
  });
  const { filtersQueriesState } = queries;
  const searchFilters = useQuery({
    queryKey: ['kit', 'listing filters', lang, q, filtersQueriesState],
    queryFn: () => apiClient.get('/api/v3/search/filters', { queries: { q, ...filtersQueriesState } }),
    placeholderData: keepPrevious,
  });
  const filters = useProductsFiltersHandlers({
    filters: queries,
    searchFilters,
    onOpenFilter: () =>
      list.current?.pinBar() ? new Promise((scrolled) => setTimeout(scrolled, SCROLL_MS)) : undefined,
  });
  return { filters, applied: queries.filtersQueries };
};

/** The shop's packages, grouped by brand or in one list, with a filter bar that stays at the top. */
const Listing = () => {
  const { lang } = useI18n();
  const [q, setSearched] = useState('');
  const [isByBrand, setByBrand] = useState(true);
  const list = useRef<StickyBarListRef>(null);
  const { filters, applied } = useFilters(q, list);
  const search = useSearch(q, applied);
  const { data: banners } = useQuery({
    queryKey: ['kit', 'listing banners', lang],
    queryFn: () =>
      apiClient.get('/api/v3/brands/:id/banners', { params: { id: BRAND }, queries: { banner_type: 'shop_carousel' } }),
  });
  const groups = itemsOf(search.data?.pages);
  const state = { ...infiniteListProps(search), isLoading: search.isLoading, isRefetching: search.isFetching };
  const bar = (
    <View>
      <View style={styles.tools}>
        <SearchForm onSearch={setSearched} />
        <View style={styles.buttons}>
          <Button
            text={isByBrand ? 'packages' : 'brands'}
            fullWidth={false}
            size="sm"
            variant="light"
            onPress={() => setByBrand(!isByBrand)}
          />
          {isByBrand && (
            <Button text="pin" fullWidth={false} size="sm" variant="light" onPress={() => list.current?.pinBar()} />
          )}
        </View>
      </View>
      <ProductsFilters filters={filters} variant="tertiary" rounded={false} />
    </View>
  );

  return (
    <View style={styles.page}>
      {isByBrand ? (
        <BrandsProductsVerticalFlatList
          {...state}
          data={groups}
          textParam={q}
          HeaderComponent={<View style={styles.header} />}
          StickyElementComponent={bar}
          bannersData={banners?.data}
          scrollListRef={list}
        />
      ) : (
        <VerticalList
          {...state}
          data={groups.flatMap(({ attributes }) => attributes.packages ?? [])}
          HeaderComponent={bar}
          keyOf={({ id }) => id}
          renderItem={(item) => <ProductCard item={item} />}
        />
      )}
      <ProductsFiltersDropdown filters={filters} style={{ top: TOOLS_HEIGHT + PRODUCTS_FILTERS_LIST_HEIGHT }} />
    </View>
  );
};

export const ListingSection = () => (
  <PressOutsideProvider>
    <Listing />
  </PressOutsideProvider>
);

const TOOLS_HEIGHT = 100;

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { height: 120, backgroundColor: colors.fillSecondary },
  tools: { height: TOOLS_HEIGHT, gap: 8, padding: 8, backgroundColor: colors.fillLight },
  buttons: { flexDirection: 'row', gap: 8 },
});
