import {
  apply,
  closeGroup,
  confirm,
  dragPrice,
  type FiltersState,
  pendingQueries,
  pick,
  pickPrice,
  priceRange,
  reset,
  startFilters,
  syncWithRoute,
  toggleGroup,
} from './filtersState';

type Step = (state: FiltersState) => FiltersState;

const press = (group: 'sort' | 'category' | 'price' | 'others') => (state: FiltersState) => toggleGroup(state, group);
const tick = (ids: string[]) => (state: FiltersState) => pick(state, { category_tags: ids });
const changeRoute = (text: string) => (state: FiltersState) => syncWithRoute(state, text);
const sortBy = (sort: string) => (state: FiltersState) => apply(state, { sort, direction: 'asc' });
const drag = (low: number, high: number) => (state: FiltersState) => dragPrice(state, { min: 0, max: 5000, low, high });

/** Name, filters in the route, steps, and the result: the queries to write to the route, and the filters that the bar shows. */
const cases: [string, string, Step[], { asked: string[]; shown: object; group?: string }][] = [
  [
    'picks wait for Confirm',
    'sort=price',
    [press('category'), tick(['7']), tick(['7', '3'])],
    { asked: [], shown: { category_tags: '7,3', sort: 'price' }, group: 'category' },
  ],
  [
    'Confirm applies the picks and closes the group',
    'sort=price',
    [press('category'), tick(['7']), confirm],
    { asked: ['category_tags=7&sort=price'], shown: { category_tags: '7' } },
  ],
  [
    'unticking a filter removes it from the route',
    'category_tags=7',
    [press('category'), tick([]), confirm],
    { asked: [''], shown: { category_tags: undefined } },
  ],
  [
    "Confirm without a change doesn't write to the route",
    'rate=5',
    [press('others'), confirm],
    { asked: [], shown: { rate: '5' } },
  ],
  [
    'a press outside drops unconfirmed picks',
    'rate=5',
    [press('category'), tick(['7']), closeGroup],
    { asked: [], shown: { category_tags: undefined, rate: '5' } },
  ],
  [
    'opening another group drops unconfirmed picks',
    '',
    [press('category'), tick(['7']), press('sort')],
    { asked: [], shown: { category_tags: undefined }, group: 'sort' },
  ],
  [
    'Reset applies at once and leaves the group open',
    'category_tags=7&rate=5',
    [press('category'), tick(['7', '3']), reset],
    { asked: ['rate=5'], shown: { category_tags: undefined, rate: '5' }, group: 'category' },
  ],
  [
    'a badge applies at once and keeps the picks in the open group',
    '',
    [press('category'), tick(['7']), (state) => apply(state, { brand_options: ['2'] })],
    { asked: ['brand_options=2'], shown: { brand_options: '2', category_tags: '7' }, group: 'category' },
  ],
  [
    'a second choice keeps the first one, even before the route is written',
    '',
    [sortBy('price'), (state) => apply(state, { brand_options: ['2'] }), changeRoute('direction=asc&sort=price')],
    { asked: ['brand_options=2&direction=asc&sort=price'], shown: { brand_options: '2', sort: 'price' } },
  ],
  [
    'a route that is changed from outside replaces pending filters',
    'sort=price',
    [sortBy('distance'), changeRoute('rate=5')],
    { asked: [], shown: { rate: '5', sort: undefined } },
  ],
  [
    'a price is picked once the slider stops',
    '',
    [press('price'), drag(0, 1200), pickPrice, confirm],
    {
      asked: ['initial_price_gte=0&initial_price_lte=5000&price_gte=0&price_lte=1200'],
      shown: { price_gte: '0', price_lte: '1200' },
    },
  ],
  [
    'closing the group drops a price that is still being dragged',
    '',
    [press('price'), drag(0, 1200), closeGroup, pickPrice],
    { asked: [], shown: { price_lte: undefined } },
  ],
  [
    'moving both handles to the ends removes the price filter',
    'price_gte=0&price_lte=1200',
    [press('price'), drag(0, 5000), pickPrice],
    { asked: [], shown: { price_gte: undefined, price_lte: undefined }, group: 'price' },
  ],
];

test.each(cases)('%s', (_, route, steps, { asked, shown, group }) => {
  const state = steps.reduce((now, step) => step(now), startFilters(route));
  expect(state.asked).toEqual(asked);
  expect(pendingQueries(state)).toMatchObject(shown);
  expect(state.group).toBe(group);
});

const OFFERED = {
  price_gte: 100,
  price_lte: 9000,
};
const PRICED = {
  ...OFFERED,
  current_price_gte: 500,
  current_price_lte: 700,
  initial_price_gte: 90,
  initial_price_lte: 9900,
};

const NOTHING_LEFT = { ...PRICED, price_gte: 0, price_lte: 0, initial_price_gte: 0, initial_price_lte: 0 };

test.each([
  ['no response yet', '', undefined, [0, 0, 0, 0]],
  ['no price chosen', 'initial_price_lte=7', OFFERED, [100, 100, 9000, 9000]],
  [
    'a chosen price keeps its original ends',
    'price_gte=500&price_lte=700&initial_price_gte=0&initial_price_lte=800',
    OFFERED,
    [0, 500, 700, 800],
  ],
  ['a price from a link', 'price_lte=700', PRICED, [90, 90, 700, 9900]],
  ['a price that was just removed', '', PRICED, [90, 90, 9900, 9900]],
  ['a price without any results', 'price_gte=300&price_lte=700', NOTHING_LEFT, [0, 300, 700, 700]],
  ['an invalid price', 'price_lte=x', OFFERED, [100, 100, 9000, 9000]],
])('the price slider with %s', (_, route, offered, [min, low, high, max]) => {
  expect(priceRange(startFilters(route), offered)).toEqual({ min, low, high, max });
});
