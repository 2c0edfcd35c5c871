import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { keepPrevious } from '@/api/keepPrevious';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/app/texts/useI18n';
import { BrandsProductsVerticalFlatList } from '@/catalogue/brands/BrandsProductsVerticalFlatList';
import { ProductsVerticalFlatList } from '@/catalogue/products/ProductsVerticalFlatList';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { Button } from '@/elements/Button';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { LightTheme } from '@/elements/theme';

const BRAND = 2001;

const useSearch = (q: string) => {
  const { lang } = useI18n();
  const { userLocation: user_location } = useUserLocation();
  return useInfiniteQuery({
    queryKey: ['kit', 'listing', lang, q, user_location],
    queryFn: ({ pageParam: page }) => apiClient.get('/api/v3/search/products', { queries: { q, page, user_location } }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    placeholderData: keepPrevious,
  });
};

/** The shop by brand, with a bar that stays, and a brand's packages. */
export const ListingSection = () => {
  const { lang } = useI18n();
  const [q, setSearched] = useState('');
  const [isByBrand, setByBrand] = useState(true);
  const list = useRef<StickyBarListRef>(null);
  const search = useSearch(q);
  const { data: banners } = useQuery({
    queryKey: ['kit', 'listing banners', lang],
    queryFn: () =>
      apiClient.get('/api/v3/brands/:id/banners', { params: { id: BRAND }, queries: { banner_type: 'shop_carousel' } }),
  });
  const groups = search.data?.pages.flatMap(({ data }) => data) ?? [];
  const more = () => {
    if (search.hasNextPage && !search.isFetchingNextPage) search.fetchNextPage();
  };
  const state = { isLoading: search.isLoading, isRefetching: search.isFetching, onEndReached: more };
  const analytics = { analyticsListId: 'kit_listing', analyticsListName: 'kit_listing' };
  const bar = (
    <View style={styles.bar}>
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
  );

  return isByBrand ? (
    <BrandsProductsVerticalFlatList
      {...state}
      {...analytics}
      data={groups}
      textParam={q}
      HeaderComponent={<View style={styles.header} />}
      StickyElementComponent={bar}
      bannersData={banners?.data}
      scrollListRef={list}
    />
  ) : (
    <ProductsVerticalFlatList
      {...state}
      {...analytics}
      data={groups.flatMap(({ attributes }) => attributes.packages)}
      HeaderComponent={bar}
      variant="secondary"
    />
  );
};

const { fillLight, fillSecondary } = LightTheme.colors;

const styles = StyleSheet.create({
  header: { height: 120, backgroundColor: fillSecondary },
  bar: { gap: 8, padding: 8, backgroundColor: fillLight },
  buttons: { flexDirection: 'row', gap: 8 },
});
