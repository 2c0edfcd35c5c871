import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ProductsDataSchema } from '@/api/catalogue/schemas';
import { usePackages, usePackagesFilters } from '@/api/catalogue/usePackages';
import { itemsOf } from '@/api/itemsOf';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { PRODUCTS_FILTERS_LIST_SECONDARY_HEIGHT } from '@/catalogue/filters/filterHeights';
import { BehindDropdown } from '@/catalogue/filters/ModalDropdown';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import { useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { Listing } from '@/catalogue/Listing';
import { ProductCard } from '@/catalogue/products/ProductCard';
import { VerticalList } from '@/catalogue/VerticalList';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import type { PlainList } from '@/elements/lists/PlainList';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { ModalHeader } from '@/elements/windows/ModalHeader';
import { useAppsFlyerListView } from '@/events/listEvents';
import { parseScopeIds, scopeOf } from './packages/scopeOf';

const GROUPS = ['sort', 'category', 'price'] as const;

/** All packages of a brand, a branch or a campaign's section, with search and filters. */
export const PackagesModalScreen = () => {
  const { params } = useRoute<RouteProp<RootRoutes, 'packages_modal'>>();
  const navigation = useNavigation<NavigationProp<RootRoutes, 'packages_modal'>>();
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const list = useRef<PlainList<ProductsDataSchema>>(null);
  const ids = parseScopeIds(params);
  const { scope, listId } = scopeOf(ids);
  const q = params?.text ?? '';

  const change = (changed: { text: string } | { query: string }) => {
    navigation.setParams(changed);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };
  const filters = useFiltersQueries({ queryParam: params?.query, onChangeQueries: (query) => change({ query }) });
  const packages = usePackages(scope, { ...filters.filtersQueries, q });
  const searchFilters = usePackagesFilters(scope ?? {}, { ...filters.filtersQueriesState, q });
  const handlers = useProductsFiltersHandlers({ filters, searchFilters, groups: [...GROUPS] });
  useScreenEvent('packages');
  useOneSignalPageValueTrigger('packages');
  const { data, isPending, refetch } = packages;
  useAppsFlyerListView({ products: data?.pages[0]?.data });

  return (
    <ShareableScreen
      screenName="list_products"
      code="products"
      variant="ecommerce"
      useImageTrim="half"
      useFooterTrim="full"
    >
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <View style={!ids.section_id && styles.head}>
          <ModalHeader title={i18n.t('texts.all_products')} onPressClose={goBack} />
          {!ids.section_id && (
            <SearchForm
              defaultValues={{ text: q }}
              placeholder={i18n.t('inputs.enter_product_name')}
              style={styles.search}
              onSearch={(text) => change({ text })}
            />
          )}
        </View>
        <BehindDropdown isCovered={handlers.group !== undefined}>
          <Listing name="list_products_modal" id={listId} closesOnChoice>
            <VerticalList
              {...refreshableListProps(packages)}
              data={itemsOf(data?.pages)}
              isLoading={Boolean(scope) && isPending}
              onRefresh={scope && (() => refetch())}
              scrollListRef={list}
              HeaderComponent={<ProductsFilters filters={handlers} variant="secondary" />}
              keyOf={({ id }) => id}
              renderItem={(item) => <ProductCard item={item} />}
            />
          </Listing>
        </BehindDropdown>
        <ProductsFiltersDropdown
          filters={handlers}
          style={{ top: top + HEAD_HEIGHT + PRODUCTS_FILTERS_LIST_SECONDARY_HEIGHT }}
        />
        <PostHogScreenShot properties={{ screen_name: 'packages', screen_type: 'packages', ...ids }} />
      </SafeAreaViewFixed>
    </ShareableScreen>
  );
};

const HEAD_HEIGHT = moderateScale(120, 1);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  head: { height: HEAD_HEIGHT },
  search: { paddingHorizontal: 12 },
});

export default PackagesModalScreen;
