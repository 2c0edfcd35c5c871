import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { keepPrevious } from '@/api/keepPrevious';
import { useI18n } from '@/base/texts/useI18n';
import { PRODUCTS_FILTERS_LIST_HEIGHT } from '@/catalogue/filters/filterHeights';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import { useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { PressOutsideProvider } from '@/elements/windows/PressOutside';

const FORM_HEIGHT = 60;

/** Filters from the URL, as in a link to a listing: /kit?section=filters&query=price_lte%3D1200 */
const linked = new URLSearchParams(globalThis.location?.search).get('query') ?? '';

/** A search with its filters. The results are only names. */
const Search = () => {
  const { lang } = useI18n();
  const [q, setSearched] = useState('');
  const [queryParam, setQueryParam] = useState(linked);
  const queries = useFiltersQueries({ queryParam, onChangeQueries: setQueryParam });
  const { filtersQueries, filtersQueriesState } = queries;

  const results = useQuery({
    queryKey: ['kit', 'search', lang, q, filtersQueries],
    queryFn: () => apiClient.get('/api/v3/search/products', { queries: { q, ...filtersQueries } }),
    placeholderData: keepPrevious,
  });
  const searchFilters = useQuery({
    queryKey: ['kit', 'search filters', lang, q, filtersQueriesState],
    queryFn: () => apiClient.get('/api/v3/search/filters', { queries: { q, ...filtersQueriesState } }),
    placeholderData: keepPrevious,
  });
  const filters = useProductsFiltersHandlers({ filters: queries, searchFilters });

  return (
    <View style={styles.page}>
      <View style={styles.form}>
        <SearchForm onSearch={setSearched} />
      </View>
      <ProductsFilters hasBadges filters={filters} />
      <ScrollView contentContainerStyle={styles.list}>
        {results.data?.data?.map(({ id, attributes: { name, packages } }) => (
          <View key={id} role="listitem" aria-label={name}>
            <Text text={name} weight="semibold" />
            {packages?.map((found) => (
              <Text key={found.id} text={found.attributes.name} size="sm" variant="weak" />
            ))}
          </View>
        ))}
      </ScrollView>
      <ProductsFiltersDropdown filters={filters} style={{ top: FORM_HEIGHT + PRODUCTS_FILTERS_LIST_HEIGHT }} />
    </View>
  );
};

export const FiltersSection = () => (
  <PressOutsideProvider>
    <Search />
  </PressOutsideProvider>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { justifyContent: 'center', height: FORM_HEIGHT, paddingHorizontal: 12 },
  list: { gap: 14, padding: 16 },
});
