import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { PressOutside } from '@/elements/windows/PressOutside';
import { FilterBadge } from '../filterBadges/FilterBadge';
import { FilterBadges } from '../filterBadges/FilterBadges';
import { withCount } from '../withCount';
import { ButtonFilter } from './ButtonFilter';
import {
  PRODUCTS_FILTERS_LIST_HEIGHT,
  PRODUCTS_FILTERS_LIST_SECONDARY_HEIGHT,
  PRODUCTS_FILTERS_MAP_HEIGHT,
} from './filterHeights';
import { parseIds } from './filtersQuery';
import type { FilterGroup } from './filtersState';
import type { ProductsFiltersHandlers } from './useProductsFiltersHandlers';

type Props = {
  filters: ProductsFiltersHandlers;
  /** Over a map the bar is transparent. */
  view?: 'list' | 'map';
  /** "secondary" is less high, for modals; "tertiary" casts a shadow on the page above it. */
  variant?: 'primary' | 'secondary' | 'tertiary';
  rounded?: boolean;
  /** Also offers filters by brand option, as badges. */
  hasBadges?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The sort and filter bar above a listing. */
export const ProductsFilters = ({
  filters,
  view = 'list',
  variant = 'primary',
  rounded = true,
  hasBadges = false,
  style,
}: Props) => {
  const { i18n } = useI18n();
  const { queries, groups, group, offered, isCounting } = filters;
  if (!groups.some((name) => name !== 'sort')) return null;

  const tags = parseIds(queries.category_tags).length;
  const others = [
    queries.locations,
    queries.location_districts,
    queries.location_public_transit_stations,
    queries.rate,
  ].flatMap(parseIds).length;

  const chips: Record<FilterGroup, { text: string; active: boolean }> = {
    sort: { text: i18n.t('buttons.sort'), active: Boolean(queries.sort && queries.direction) },
    category: { text: withCount(i18n.t('buttons.category'), tags || undefined), active: tags > 0 },
    price: { text: i18n.t('texts.price'), active: Boolean(queries.price_gte || queries.price_lte) },
    others: { text: withCount(i18n.t('buttons.others'), others || undefined), active: others > 0 },
  };

  const badges = (hasBadges && offered?.brand_options?.filter_items) || [];
  const chosenOptions = parseIds(queries.brand_options);

  return (
    <PressOutside
      active={group !== undefined}
      onPressOutside={filters.close}
      style={[
        styles.bar,
        view === 'list' ? styles[variant] : styles.map,
        rounded && variant !== 'secondary' && styles.rounded,
        style,
      ]}
    >
      <View style={[styles.chips, badges.length > 0 && styles.aboveBadges]}>
        {groups.map((name) => (
          <ButtonFilter
            key={name}
            {...chips[name]}
            expanded={group === name}
            onPress={() => filters.pressGroup(name)}
          />
        ))}
      </View>
      {badges.length > 0 && (
        <FilterBadges style={styles.badges}>
          {badges.map(({ id, name, type }) => (
            <FilterBadge
              key={id}
              name={type}
              text={name}
              active={chosenOptions.includes(String(id))}
              onPress={() => isCounting || filters.switchBrandOption(id)}
            />
          ))}
        </FilterBadges>
      )}
    </PressOutside>
  );
};

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  primary: { minHeight: PRODUCTS_FILTERS_LIST_HEIGHT, backgroundColor: colors.fillLight },
  secondary: { height: PRODUCTS_FILTERS_LIST_SECONDARY_HEIGHT },
  tertiary: {
    minHeight: PRODUCTS_FILTERS_LIST_HEIGHT,
    backgroundColor: colors.fillLight,
    boxShadow: '0px -2px 6px rgba(39, 40, 41, 0.06)',
  },
  map: { minHeight: PRODUCTS_FILTERS_MAP_HEIGHT },
  rounded: roundTop(16),
  chips: { flex: 1, flexDirection: 'row', gap: 6, paddingHorizontal: 8 },
  // The dropdown starts below the chips and covers the badges.
  aboveBadges: { flexGrow: 0, flexShrink: 0, minHeight: PRODUCTS_FILTERS_LIST_HEIGHT },
  badges: { paddingBottom: 8 },
});
