import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { ButtonFilterTab } from './ButtonFilterTab';
import { FilterOptionsList } from './FilterOptionsList';
import type { ProductsFiltersHandlers } from './useProductsFiltersHandlers';

const NAMES = {
  locations: 'texts.branches',
  location_districts: 'texts.districts_and_provinces',
  location_public_transit_stations: 'texts.bts_or_mrt_stations',
  rate: 'texts.review_scores',
} as const;

/** Filters by location and rating: the tabs on the left, the options of the open tab on the right. */
export const ProductsOthersFiltersList = ({ filters }: { filters: ProductsFiltersHandlers }) => {
  const { i18n } = useI18n();
  const { queries, tabs, tab: open, pressTab, pick } = filters;
  return (
    <View style={styles.columns}>
      <ScrollView role="tablist" style={styles.tabs}>
        {tabs.map(({ tab }) => (
          <ButtonFilterTab
            key={tab}
            text={i18n.t(NAMES[tab])}
            active={tab === open?.tab}
            onPress={() => pressTab(tab)}
          />
        ))}
      </ScrollView>
      <View style={styles.options}>
        {open && (
          <FilterOptionsList
            key={open.tab}
            options={open.options}
            chosen={queries[open.tab]}
            isRating={open.tab === 'rate'}
            onChange={(ids) => pick({ [open.tab]: ids })}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  tabs: { flexGrow: 0, width: 140, backgroundColor: colors.fillPrimary },
  options: { flex: 1 },
});
