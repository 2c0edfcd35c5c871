import type { PackagesModalParams } from '@/base/routes/params';
import { parseScopeIds, scopeOf } from './scopeOf';

const mockGet = jest.fn();
jest.mock('@/api/client/apiClient', () => ({ apiClient: { get: (...call: unknown[]) => mockGet(...call) } }));

const choice = { q: 'whitening', sort: 'price', direction: 'asc', page: 2, user_location: '13.7,100.5' };
const { page, user_location, ...narrowed } = choice;
const signal = new AbortController().signal;

const CASES: [params: PackagesModalParams, list: string, filters: string | undefined, path: object, listId: string][] =
  [
    [{ brand_id: 7 }, '/search/brand/:brand_id', '/search/filters/brand/:brand_id', { brand_id: 7 }, 'brand'],
    [
      { brand_id: 7, category_id: 5 },
      '/shopping_pages/:id/brands/:brand_id/packages',
      '/shopping_pages/:id/filters/brand/:brand_id',
      { id: 5, brand_id: 7 },
      'category_brand',
    ],
    [
      { brand_id: 7, category_tag_id: 12 },
      '/category_tags/:id/brands/:brand_id/packages',
      '/category_tags/:id/filters/brand/:brand_id',
      { id: 12, brand_id: 7 },
      'brand',
    ],
    [{ branch_id: 3 }, '/branches/:id/packages', '/branches/:id/packages_filters', { id: 3 }, 'branch'],
    [{ section_id: 9 }, '/sections/:id/packages', undefined, { id: 9 }, 'highlight'],
    [
      { brand_id: 7, branch_id: 3 },
      '/search/brand/:brand_id',
      '/search/filters/brand/:brand_id',
      { brand_id: 7 },
      'brand',
    ],
    [
      { brand_id: '801', branch_id: '0', category_id: '0', section_id: '0', category_tag_id: '0' },
      '/search/brand/:brand_id',
      '/search/filters/brand/:brand_id',
      { brand_id: 801 },
      'brand',
    ],
  ];

test.each(CASES)('the packages for %j come from %s', (params, list, filters, path, listId) => {
  const { scope, listId: counted } = scopeOf(parseScopeIds(params));
  expect(counted).toBe(`list_products_${listId}_modal`);
  scope?.list(choice, signal);
  const queries = listId === 'highlight' ? { page, user_location } : choice;
  expect(mockGet).toHaveBeenLastCalledWith(`/api/v3${list}`, { params: path, queries, signal });
  expect(Boolean(scope?.filters)).toBe(Boolean(filters));
  if (!filters) return;
  scope?.filters?.(narrowed, signal);
  expect(mockGet).toHaveBeenLastCalledWith(`/api/v3${filters}`, { params: path, queries: narrowed, signal });
});

test.each([{}, { category_id: 5 }, { category_tag_id: 12 }])('there are no packages for %j', (params) => {
  expect(scopeOf(parseScopeIds(params))).toEqual({ listId: 'list_products_modal' });
});
