import { openBrand, openPackage, pushPackage, pushTarget } from './redirects';

const moves: unknown[] = [];
jest.mock('@/base/routes/navigation', () => ({
  openRoute: (...move: unknown[]) => moves.push(['open', ...move]),
  pushRoute: (...move: unknown[]) => moves.push(['push', ...move]),
}));

const page = (word: 'open' | 'push', route: string, id: number, more = {}) => [
  word,
  route,
  { screen: 'details', params: { id, ...more } },
];

const brand = { type: 'Brand', id: 12 };
/** The marketplace sometimes sends an id as a string. */
const packageText = JSON.parse('{ "type": "Package", "id": "12" }');
const unknown = { type: 'Doctor', id: 12 };

test.each<[string, () => void, unknown]>([
  ['a package opens its page', () => pushPackage({ id: 7 }), page('push', 'product', 7)],
  [
    'a package with a redirect opens the redirect',
    () => pushPackage({ id: 7, redirect: brand }),
    page('push', 'brand', 12),
  ],
  ['a package with an unknown redirect opens nothing', () => pushPackage({ id: 7, redirect: unknown }), undefined],
  [
    'a redirect may have a string as id',
    () => openPackage({ id: 7, redirect: packageText }),
    page('open', 'product', 12),
  ],
  ['a brand opens its page', () => openBrand({ id: 7 }), page('open', 'brand', 7)],
  [
    'a banner opens its redirect rather than its target',
    () => pushTarget({ redirect: packageText, target_type: 'Brand', target_id: 3 }),
    page('push', 'product', 12),
  ],
  [
    'a category opens its listing',
    () => pushTarget({ target_type: 'ShoppingPage', target_id: 3 }),
    page('push', 'category', 3),
  ],
  [
    'a category tag opens its listing',
    () => pushTarget({ target_type: 'CategoryTag', target_id: 3 }),
    page('push', 'category', 3, { category_tag: true }),
  ],
  [
    'a campaign opens its highlight page',
    () => pushTarget({ target_type: 'MobileWidget', target_id: 3 }),
    page('push', 'highlight', 3),
  ],
  ['a target without an id opens nothing', () => pushTarget({ target_type: 'Package', target_id: 0 }), undefined],
  [
    'a web page opens in a modal',
    () => pushTarget({ target_type: 'WebURL', link: 'https://a.test' }),
    ['push', 'web_view_modal', { url: 'https://a.test', full_screen: false }],
  ],
  [
    'a web page opens in full screen on request',
    () => pushTarget({ target_type: 'WebURL', link: 'https://a.test' }, { isWebViewFullScreen: true }),
    ['push', 'web_view_full_screen_modal', { url: 'https://a.test', full_screen: true }],
  ],
  ['a web page without a URL opens nothing', () => pushTarget({ target_type: 'WebURL', link: '' }), undefined],
  [
    'a web page with a target id opens nothing',
    () => pushTarget({ target_type: 'WebURL', link: 'https://a.test', target_id: 3 }),
    undefined,
  ],
  ['a missing banner opens nothing', () => pushTarget(undefined), undefined],
])('%s', (_, press, move) => {
  press();
  expect(moves.splice(0)).toEqual(move ? [move] : []);
});
