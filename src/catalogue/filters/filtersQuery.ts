import { tryDecodeUri } from '@/platform/links/tryDecodeUri';

/** Choices of several things: ids joined by ",", in the order in which they were chosen. */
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

/** A listing's filters as its endpoints take them. */
export type FiltersQueries = Record<FiltersKey, string | undefined>;

/** What to change about them; an absent value or an empty list takes the key away. */
export type FiltersChange = { [Key in FiltersKey]?: string | number | string[] | undefined };

export const parseIds = (list: string | undefined) => list?.split(',').filter(Boolean) ?? [];

/** Takes an id out of a list, or adds it at the end. */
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

/** In one order, so that the same filters are always the same text. */
const toQueryString = (query: Map<string, string[]>) =>
  [...query]
    .filter(([, items]) => items.length > 0)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([key, items]) => `${encodeURIComponent(key)}=${items.map(encodeURIComponent).join(',')}`)
    .join('&');

/** Reads the query string in which a route keeps its filters. A key of another form than it should have is left out. */
export const parseFiltersQuery = (text = '') => {
  const query = parseQuery(text);
  const lists = LISTS.map((key) => [key, query.get(key)?.join(',')]);
  const singles = SINGLES.map((key) => {
    const [value, ...more] = query.get(key) ?? [];
    return [key, more.length > 0 ? undefined : value];
  });
  return Object.fromEntries([...lists, ...singles]) as FiltersQueries;
};

/** Writes the text anew with some filters changed. What isn't a filter stays in it. */
export const changeFiltersQuery = (text: string, change: FiltersChange) => {
  const query = parseQuery(text);
  for (const [key, value] of Object.entries(change)) query.set(key, parseIds(value === undefined ? '' : String(value)));
  return toQueryString(query);
};
