import { tryDecodeUri } from '@/platform/links/tryDecodeUri';

/** Filters with several values: comma-separated ids, in the order in which they were chosen. */
const LISTS = [
  'brand_options',
  'category_tags',
  'locations',
  'location_districts',
  'location_public_transit_stations',
  'rate',
] as const;

const SINGLES = ['sort', 'direction', 'price_gte', 'price_lte', 'initial_price_gte', 'initial_price_lte'] as const;

type FiltersKey = (typeof LISTS)[number] | (typeof SINGLES)[number];

/** A listing's filters, as its endpoints expect them. */
export type FiltersQueries = Record<FiltersKey, string | undefined>;

/** Filters to change. `undefined` or an empty list removes a filter. */
export type FiltersChange = { [Key in FiltersKey]?: string | number | string[] | undefined };

export const parseIds = (list: string | undefined) => list?.split(',').filter(Boolean) ?? [];

/** Removes an id from a list, or appends it. */
export const toggleId = (list: string | undefined, id: number) => {
  const ids = parseIds(list);
  const others = ids.filter((other) => other !== String(id));
  return others.length < ids.length ? others : [...ids, String(id)];
};

const decode = (text: string) => tryDecodeUri(text) ?? text;

const parseQuery = (text: string) =>
  new Map(
    text.split('&').flatMap((pair): [string, string[]][] => {
      const at = pair.indexOf('=');
      if (at < 0) return [];
      const items = pair.slice(at + 1).split(',');
      return [[decode(pair.slice(0, at)), items.map(decode)]];
    }),
  );

/** Sorted, so that equal filters always give the same string. */
const toQueryString = (query: Map<string, string[]>) =>
  [...query]
    .filter(([, items]) => items.length > 0)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([key, items]) => `${encodeURIComponent(key)}=${items.map(encodeURIComponent).join(',')}`)
    .join('&');

/** Parses the query string in which a route keeps its filters. Ignores several values where one is expected. */
export const parseFiltersQuery = (text = '') => {
  const query = parseQuery(text);
  const lists = LISTS.map((key) => [key, query.get(key)?.join(',')]);
  const singles = SINGLES.map((key) => {
    const [value, ...more] = query.get(key) ?? [];
    return [key, more.length > 0 ? undefined : value];
  });
  return Object.fromEntries([...lists, ...singles]) as FiltersQueries;
};

/** Returns the query string with some filters changed. Parameters that aren't filters stay in it. */
export const changeFiltersQuery = (text: string, change: FiltersChange) => {
  const query = parseQuery(text);
  for (const [key, value] of Object.entries(change)) query.set(key, parseIds(value === undefined ? '' : String(value)));
  return toQueryString(query);
};
