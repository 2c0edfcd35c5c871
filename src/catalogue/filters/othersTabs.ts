import type { FiltersResponse } from '@/api/catalogue/filters';
import type { OthersTab } from './filtersState';

export type FilterOption = { id: number; name: string };

type FilterBy = FiltersResponse['filters']['filter_by'];

/** The tabs under "Others" that have any options. */
export const othersTabs = (by?: FilterBy) => {
  const tabs: { tab: OthersTab; options?: FilterOption[] }[] = [
    { tab: 'locations', options: by?.locations?.filter_items },
    { tab: 'location_districts', options: by?.location_districts?.filter_items },
    { tab: 'location_public_transit_stations', options: by?.location_public_transit_stations?.filter_items },
    { tab: 'rate', options: by?.rating?.filter_items },
  ];
  return tabs.flatMap(({ tab, options }) => (options?.length ? [{ tab, options }] : []));
};
