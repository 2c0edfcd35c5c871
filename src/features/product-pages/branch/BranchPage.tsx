import { Pressable, StyleSheet, View } from 'react-native';
import type { BranchResponse } from '@/api/branches/schemas';
import { openRoute } from '@/base/routes/navigation';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { useI18n } from '@/base/texts/useI18n';
import { BrandImageCard } from '@/catalogue/BrandImageCard';
import { FilterBadge } from '@/catalogue/filterBadges/FilterBadge';
import { FilterBadges } from '@/catalogue/filterBadges/FilterBadges';
import { PRODUCTS_FILTERS_LIST_HEIGHT } from '@/catalogue/filters/filterHeights';
import type { FilterGroup } from '@/catalogue/filters/filtersState';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { type FiltersQueryResult, useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { transformMediaData } from '@/device/gallery/media';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { Text } from '@/elements/Text';
import { ContentSheet } from '../place/ContentSheet';
import { PackagesSection } from '../place/PackagesSection';
import { PlaceCoupons } from '../place/PlaceCoupons';
import { PlaceHeader } from '../place/PlaceHeader';
import { PlacePage } from '../place/PlacePage';
import { usePageScroll } from '../place/usePageScroll';
import { BranchPictures } from './BranchPictures';
import { BranchRows } from './BranchRows';

const VIEW_ALL_FROM = 6;

const GROUPS: FilterGroup[] = ['sort', 'category'];

type Props = {
  branch: BranchResponse['data'];
  filters: ListingFilters;
  searchFilters: FiltersQueryResult;
};

const BrandRow = ({ attributes }: { attributes: BranchResponse['data']['attributes'] }) => {
  const { brand_id: id, brand_name: name, brand_image } = attributes;
  if (!id || !name) return null;
  return (
    <Pressable
      role="link"
      aria-label={name}
      style={styles.brand}
      onPressIn={() => preloadRoute('brand')}
      onPress={() => openRoute('brand', { screen: 'details', params: { id } })}
    >
      <BrandImageCard image={brand_image} width={18} height={18} />
      <Text text={name} size="xs" numberOfLines={1} style={styles.brandName} />
      <Icon name="arrowRight" size={15} />
    </Pressable>
  );
};

/** A branch's page. Uses the loaded branch's id, not the route's: while the next branch loads, the last one is still shown. */
export const BranchPage = ({ branch, filters, searchFilters }: Props) => {
  const { i18n } = useI18n();
  const id = Number(branch.id);
  const { attributes } = branch;
  const { name, brand_name, brand_options: options = [], offline_coupons, online_coupons, packages = [] } = attributes;
  const place = { location_id: id };
  const { page, offset, list, headerBottom, showList } = usePageScroll();
  const handlers = useProductsFiltersHandlers({
    filters,
    searchFilters,
    groups: GROUPS,
    onOpenFilter: () => showList(),
  });
  // Filters that match no package have to stay visible, so that the user can remove them.
  const hasPackages = packages.length > 0 || Object.values(filters.filtersQueries).some(Boolean);

  return (
    <PlacePage
      kind="branch"
      id={id}
      name={name}
      question={i18n.t('prompts.ask_for_branch', { branch_name: name, brand_name })}
      scroll={{ page, offset }}
      header={<PlaceHeader />}
      headerFade={100}
      isCovered={handlers.group !== undefined}
      over={
        hasPackages && (
          <ProductsFiltersDropdown
            filters={handlers}
            scrollDelay={200}
            style={{ top: headerBottom + PRODUCTS_FILTERS_LIST_HEIGHT }}
          />
        )
      }
    >
      <ProgressiveSections initialCount={4} areOptional>
        <View style={{ height: headerBottom }} />
        <BranchPictures media={transformMediaData(attributes.media ?? {}, ['branch'])} />
        <View style={styles.head}>
          <Heading text={name} selectable />
          <BrandRow attributes={attributes} />
        </View>
        {options.length > 0 && (
          <FilterBadges style={styles.options}>
            {options.map((option) => (
              <FilterBadge key={option.type} name={option.type} text={option.name} />
            ))}
          </FilterBadges>
        )}
        <BranchRows attributes={attributes} />
        <PlaceCoupons kind="offline" coupons={offline_coupons} place={place} style={styles.coupons} />
        <PlaceCoupons kind="online" coupons={online_coupons} place={place} />
        {hasPackages && (
          <ContentSheet>
            <PackagesSection
              ref={list}
              data={packages}
              viewAllFrom={VIEW_ALL_FROM}
              scope={{ branch_id: id }}
              listId="list_products_branch"
              bar={<ProductsFilters filters={handlers} style={styles.bar} />}
            />
          </ContentSheet>
        )}
      </ProgressiveSections>
    </PlacePage>
  );
};

const styles = StyleSheet.create({
  head: { gap: 6, marginHorizontal: 16, marginTop: 10, marginBottom: 14 },
  brand: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, maxWidth: '90%' },
  brandName: { flexShrink: 1 },
  options: { marginBottom: 14 },
  coupons: { marginTop: 14 },
  bar: { backgroundColor: 'transparent' },
});
