import type { FiltersResponse } from '@/api/catalogue/filters';
import { isMapWaiting, mapFilters } from './mapAnswers';

const idle = { isPending: true, isFetching: false, isRefetching: false, isError: false };
const first = { ...idle, isFetching: true };
const here = { ...idle, isPending: false };
const again = { ...here, isFetching: true, isRefetching: true };
const refused = { ...here, isError: true };

test.each([
  ['before the map says what is in sight', idle, here, true],
  ['for the first pins', first, here, true],
  ['while the last pins stay', again, here, true],
  ['for the bar over it', here, first, true],
  ['not for a count', here, again, false],
  ['not after an answer', here, here, false],
  ['not after a refusal', refused, refused, false],
])('a map waits %s', (_, results, options, expected) => {
  expect(isMapWaiting(results, options)).toBe(expected);
});

const counted = (total_count: number) => ({ data: { meta: { total_count } } as FiltersResponse });

test.each([
  ['what is in sight', { ...here, ...counted(3) }, 3, false],
  ['nothing certain while it counts anew', { ...again, ...counted(3) }, 3, true],
  ['nothing when the count was refused', { ...refused, ...counted(3) }, undefined, false],
  ['nothing before it is there', idle, undefined, false],
])('a map counts %s and offers the whole listing', (_, inSight, totalFilterCount, isRefetching) => {
  const options = { ...here, ...counted(80) };
  expect(mapFilters(options, inSight)).toEqual({ searchFilters: { ...options, isRefetching }, totalFilterCount });
});
