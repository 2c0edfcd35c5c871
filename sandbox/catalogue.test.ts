import type { FiltersResponse } from '@/api/catalogue/filters';
import type { ProductsBrandResponse, ProductsQueryResponse } from '@/api/catalogue/schemas';
import type { ApplicationApiEndpoints } from '@/api/endpoints';
import { type Sandbox, startSandbox } from '../journeys/support/sandbox';
import type { DeepRequired } from './http/WithNulls';
import { createTestClient, type RequestInput, type TestClient } from './testClient';

type Alias = keyof ApplicationApiEndpoints;
type Values = NonNullable<RequestInput['params']>;

let sandbox: Sandbox;
let guest: TestClient;
beforeAll(async () => {
  sandbox = await startSandbox();
  guest = createTestClient(sandbox.url);
}, 30_000);
afterAll(() => sandbox.stop());

/** The URLs of all pictures in the responses so far. */
const pictures = new Set<string>();

const ask = async <Name extends Alias>(alias: Name, params?: Values, queries?: Values) => {
  const answer = await guest.ask(alias, { params, queries });
  for (const [address] of JSON.stringify(answer).matchAll(/http[^"\\]+\/pictures\/[^"\\]+/g)) pictures.add(address);
  return answer;
};

const SIAM = '13.7456,100.5341';
const AROUND_SIAM = '13.735, 100.52, 13.755, 100.55';
const [DENTAL, SCALING, SIRIPHA, CLEANING] = [11, 101, 2001, 200101];

const questions: [Alias, Values?, Values?][] = [
  ['getSearchSuggestions'],
  ['getSearchSuggestionsRefresh'],
  ['getSearchSuggestionsQuery', {}, { query: 'tooth' }],
  ['getSearchProductsQuery', {}, { q: 'massage', page: 1, user_location: SIAM }],
  ['getSearchBranchesQuery', {}, { q: 'dental', user_location: SIAM }],
  ['getSearchBrandsFiltersQuery', {}, { q: '' }],
  ['getSearchBrandPackagesQuery', { brand_id: SIRIPHA }, { q: '' }],
  ['getSearchBrandPackagesFiltersQuery', { brand_id: SIRIPHA }, { q: '' }],
  ['getCategories'],
  ['getCategoryBrands', { id: DENTAL }, { user_location: SIAM }],
  ['getCategoryBrandsFilters', { id: DENTAL }],
  ['getCategoryTagBrands', { id: SCALING }],
  ['getCategoryTagBrandsFilters', { id: SCALING }],
  ['getCategoryBrandsBrandPackages', { id: DENTAL, brand_id: SIRIPHA }, { q: '' }],
  ['getCategoryBrandsBrandPackagesFilters', { id: DENTAL, brand_id: SIRIPHA }, { q: '' }],
  ['getCategoryTagBrandsBrandPackages', { id: SCALING, brand_id: SIRIPHA }, { q: '' }],
  ['getCategoryTagBrandsBrandPackagesFilters', { id: SCALING, brand_id: SIRIPHA }, { q: '' }],
  ['getCategoryBrandsTags', { id: DENTAL }],
  ['getCategoryBrandsSelectedBrands', { id: DENTAL }],
  ['getCategoryBrandsBanners', { id: DENTAL }, { banner_type: 'carousel' }],
  ['getBrand', { id: SIRIPHA }, { user_location: SIAM }],
  ['getBrandPackagesFilters', { id: SIRIPHA }],
  ['getBrandReviews', { id: SIRIPHA }, { sort: 'created_at', page: 2 }],
  ['getBrandInfo', { id: SIRIPHA }],
  ['getBrandBanners', { id: SIRIPHA }, { banner_type: 'shop_carousel' }],
  ['getBrandBranches', { id: SIRIPHA }, { user_location: SIAM }],
  ['getProductReviews', { id: CLEANING }, { sort: 'usefulness' }],
  ['getProductPreviews', { id: CLEANING }],
  ['getProductFrequentlyAskedQuestions', { id: CLEANING }, { page: 1 }],
  ['askQuestion', { id: CLEANING }, { text: 'Is it safe & quick?' }],
  ['getProductBranches', { id: CLEANING }, { user_location: SIAM }],
  ['getProductInstallments', { id: CLEANING }],
  ['getProductCartBranches', { id: CLEANING }],
  ['getProductCartRelatedProducts', { id: CLEANING }, { cart_url: '', location_id: 101 }],
  ['getProductOptions', { id: 200104 }],
  ['getProductOptionInfo', { package_id: 200104, id: 12 }],
  ['getBranch', { id: 101 }, { user_location: SIAM }],
  ['getBranchPackages', { id: 101 }],
  ['getBranchPackagesFilters', { id: 101 }],
  ['getOfflineDiscountBranch', {}, { viewport_coordinates: AROUND_SIAM }],
  ['getHome', {}, { page: 1 }],
  ['getProfileRecommendations', { id: 1 }, { page: 2 }],
  ['getDiscover', {}, { user_location: SIAM }],
  ['getSplashScreen', { section_id: 'calorie_tracker' }],
  ['getHighlights', { id: 301 }],
  ['getSectionPackages', { id: 3011 }, { page: 1 }],
  ['getSectionFullInfo', { id: 3012 }],
  ['getDentalQuiz', {}, { lang: 'en' }],
  ['getQuizSearchBrands', {}, { quiz_type: 'scaling', budget: 1000, user_location: SIAM }],
];

test.each(questions)('%s returns a response that matches its schema', async (...question) => {
  await ask(...question);
});

test('every package, brand and branch has a page, and every picture URL works', async () => {
  const { data: categories } = await ask('getCategoryBrandsSelectedBrands', { id: DENTAL });
  expect(categories.length).toBeGreaterThan(5);
  const listed = await ask('getSearchProductsQuery', {}, { q: '', viewport_coordinates: '-90, -180, 90, 180' });
  for (const brand of listed.data) {
    await ask('getBrand', { id: brand.id });
    for (const { id } of brand.attributes.packages) await ask('getProduct', { id });
  }
  const branches = await ask('getSearchBranchesQuery', {}, { q: '', viewport_coordinates: '-90, -180, 90, 180' });
  for (const { id } of branches.data) await ask('getBranch', { id });

  const missing = await Promise.all([...pictures].map(async (address) => ((await fetch(address)).ok ? [] : address)));
  expect(pictures.size).toBeGreaterThan(300);
  expect(missing.flat()).toEqual([]);
}, 30_000);

const everyPage = async <Page extends { meta?: { next_page?: number } }>(read: (page: number) => Promise<Page>) => {
  const pages: Page[] = [];
  for (let page: number | undefined = 1; page; page = pages.at(-1)?.meta?.next_page) {
    expect(pages.length).toBeLessThan(50);
    pages.push(await read(page));
  }
  return pages;
};

const packagesOf = (pages: DeepRequired<ProductsQueryResponse>[]) =>
  pages.flatMap(({ data }) => data.flatMap(({ attributes }) => attributes.packages));

const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

describe('the total count in the filters matches the list', () => {
  const choices: Values[] = [
    {},
    { price_lte: 1000 },
    { location_districts: '1,2' },
    { location_public_transit_stations: 1, sort: 'price', direction: 'asc' },
    { rate: '5,4', brand_options: 3 },
    { category_tags: SCALING, locations: 102 },
    { price_gte: 1_000_000 },
  ];

  test.each(choices)('%j', async (choice) => {
    const pages = await everyPage((page) => ask('getCategoryBrands', { id: DENTAL }, { ...choice, page }));
    const shown = idsOf(packagesOf(pages));
    const filters: DeepRequired<FiltersResponse> = await ask('getCategoryBrandsFilters', { id: DENTAL }, choice);
    expect(new Set(shown).size).toBe(shown.length);
    expect(filters.meta.total_count).toBe(shown.length);
  });

  test('for the packages of one brand', async () => {
    const choice = { price_lte: 5000, sort: 'price', direction: 'desc' };
    const pages: DeepRequired<ProductsBrandResponse>[] = await everyPage((page) =>
      ask('getSearchBrandPackagesQuery', { brand_id: SIRIPHA }, { q: '', ...choice, page }),
    );
    const filters = await ask('getSearchBrandPackagesFiltersQuery', { brand_id: SIRIPHA }, { q: '', ...choice });
    expect(pages.flatMap(({ data }) => data)).toHaveLength(filters.meta.total_count);
  });
});

test('limits a listing to the visible map, and sorts packages by price', async () => {
  const all = packagesOf([
    await ask('getCategoryTagBrands', { id: SCALING }, { viewport_coordinates: '13, 100, 14, 101' }),
  ]);
  const near = await ask('getCategoryTagBrands', { id: SCALING }, { viewport_coordinates: AROUND_SIAM });
  expect(packagesOf([near]).length).toBeGreaterThan(0);
  expect(packagesOf([near]).length).toBeLessThan(all.length);
  for (const [latitude = 0, longitude = 0] of near.data.flatMap(({ attributes }) => attributes.location ?? [])) {
    expect(latitude > 13.735 && latitude < 13.755 && longitude > 100.52 && longitude < 100.55).toBe(true);
  }

  const { data: cheapFirst } = await ask('getBranchPackages', { id: 101 }, { sort: 'price', direction: 'asc' });
  const prices = cheapFirst.map(({ attributes: { price, price_with_rebate, cash_price_with_rebate } }) =>
    Math.min(price, price_with_rebate ?? price, cash_price_with_rebate ?? price),
  );
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
});

test('a changed price appears on every page, and distances depend on the user’s location', async () => {
  await sandbox.changePackage(CLEANING, { price: 2000, priceWithRebate: 500 });
  const page = await ask('getProduct', { id: CLEANING }, { user_location: SIAM });
  const { data: cards } = await ask('getBranchPackages', { id: 101 }, { user_location: '13.66,100.61' });
  const card = cards.find(({ id }) => id === String(CLEANING));
  expect(page.data.attributes.price).toMatchObject({ price_with_rebate: 500, current_percentage_rebate: 75 });
  expect(card?.attributes).toMatchObject({ price_with_rebate: 500, rebate: 75 });
  expect(Number(page.data.attributes.location?.data.attributes.distance)).toBeLessThan(0.5);
  expect(Number(card?.attributes.distance)).toBeGreaterThan(5);
});

test('lists and counts a question once it is answered, and rejects an advertisement', async () => {
  const advertisement = { params: { id: CLEANING }, queries: { text: 'Cheaper at https://example.com' } };
  expect((await guest.refusal('askQuestion', advertisement))[0]).toBe(422);
  const look = async () => {
    const { data } = await ask('getProduct', { id: CLEANING });
    const list = await ask('getProductFrequentlyAskedQuestions', { id: CLEANING });
    return { count: data.attributes.faq_quantity, first: list.data[0]?.attributes.text };
  };
  const before = await look();
  await ask('askQuestion', { id: CLEANING }, { text: 'May I bring\nmy son?' });
  expect(await look()).toEqual(before);
  await sandbox.moveClock(new Date(Date.now() + 60_000));
  const after = await look();
  expect(after.first).toBe('May I bring\nmy son?');
  expect(after.count).toBeGreaterThan(before.count);
});

test('more quiz answers leave fewer clinics, down to none', async () => {
  const scaling = (more: Values) => ask('getQuizSearchBrands', {}, { quiz_type: 'scaling', budget: 2000, ...more });
  const [all, insured, none] = [
    await scaling({}),
    await scaling({ sso: true }),
    await scaling({ sso: true, short_queue: true, woman_doctor: true }),
  ];
  expect(insured.data.length).toBeLessThan(all.data.length);
  expect(insured.data.length).toBeGreaterThan(0);
  expect(none.data).toEqual([]);
});

test('responds with 404 to an unknown id, and with 400 to an invalid one', async () => {
  expect((await guest.refusal('getBrand', { params: { id: 1 } }))[0]).toBe(404);
  expect((await guest.refusal('getProduct', { params: { id: 'x' } }))[0]).toBe(400);
});
