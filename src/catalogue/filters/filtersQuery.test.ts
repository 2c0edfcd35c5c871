import { changeFiltersQuery, parseFiltersQuery } from './filtersQuery';

const NONE = {
  brand_options: undefined,
  category_tags: undefined,
  locations: undefined,
  location_districts: undefined,
  location_public_transit_stations: undefined,
  rate: undefined,
  sort: undefined,
  direction: undefined,
  price_gte: undefined,
  price_lte: undefined,
  initial_price_gte: undefined,
  initial_price_lte: undefined,
};

test.each([
  ['', {}],
  ['category_tags=3,7&sort=avg_rating&direction=desc', { category_tags: '3,7', sort: 'avg_rating', direction: 'desc' }],
  ['category_tags=3%2C7&page=4', { category_tags: '3,7' }],
  ['sort=price,rating&price_gte=', { price_gte: '' }],
  ['sort&rate=%E0%A4%A', { rate: '%E0%A4%A' }],
])('parses "%s" into all twelve filters', (text, some) => {
  expect(Object.entries(parseFiltersQuery(text))).toEqual(expect.arrayContaining(Object.entries({ ...NONE, ...some })));
});

test.each([
  ['', { category_tags: ['7', '3'] }, 'category_tags=7,3'],
  ['category_tags=7,3', { category_tags: [] }, ''],
  ['sort=price&direction=asc', { sort: undefined, direction: undefined }, ''],
  ['utm=a%26b&rate=5', { price_gte: 0, price_lte: 1200 }, 'price_gte=0&price_lte=1200&rate=5&utm=a%26b'],
  ['sort=price&rate=5', {}, 'rate=5&sort=price'],
])('changing "%s" by %j gives "%s"', (text, change, changed) => {
  expect(changeFiltersQuery(text, change)).toBe(changed);
});
