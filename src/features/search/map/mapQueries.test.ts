import type { FiltersResponse } from '@/api/catalogue/filters';
import { isMapLoading, mapFilters } from './mapQueries';

const idle = { isPending: true, isFetching: false, isRefetching: false, isError: false };
const first = { ...idle, isFetching: true };
const here = { ...idle, isPending: false };
const again = { ...here, isFetching: true, isRefetching: true };
const refused = { ...here, isError: true };

test.each([
  ['waits until its visible area is known', idle, here, true],
  ['waits for its first pins', first, here, true],
  ['waits while its pins are refreshed', again, here, true],
  ['waits for its first filters', here, first, true],
  ['doesn’t wait while its filters are refreshed', here, again, false],
  ['doesn’t wait after both responses', here, here, false],
  ['doesn’t wait after both requests have failed', refused, refused, false],
])('the map %s', (_, results, options, expected) => {
  expect(isMapLoading(results, options)).toBe(expected);
});

const counted = (total_count: number) => ({ data: { meta: { total_count } } as FiltersResponse });

test.each([
  ['the number of results in the visible area', { ...here, ...counted(3) }, 3, false],
  ['the last number while it is refreshed', { ...again, ...counted(3) }, 3, true],
  ['no number after a failed request', { ...refused, ...counted(3) }, undefined, false],
  ['no number before the first response', idle, undefined, false],
])('the map’s filters are those of the whole listing, with %s', (_, inSight, totalFilterCount, isRefetching) => {
  const options = { ...here, ...counted(80) };
  expect(mapFilters(options, inSight)).toEqual({ searchFilters: { ...options, isRefetching }, totalFilterCount });
});
