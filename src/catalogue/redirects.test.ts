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
  ['a package', () => pushPackage({ id: 7 }), page('push', 'product', 7)],
  ['a package that leads elsewhere', () => pushPackage({ id: 7, redirect: brand }), page('push', 'brand', 12)],
  ['a package that leads to no page', () => pushPackage({ id: 7, redirect: unknown }), undefined],
  ['an id sent as text', () => openPackage({ id: 7, redirect: packageText }), page('open', 'product', 12)],
  ['a brand', () => openBrand({ id: 7 }), page('open', 'brand', 7)],
  [
    'a banner with a redirect and a target',
    () => pushTarget({ redirect: packageText, target_type: 'Brand', target_id: 3 }),
    page('push', 'product', 12),
  ],
  ['a category', () => pushTarget({ target_type: 'ShoppingPage', target_id: 3 }), page('push', 'category', 3)],
  [
    "a category's tag",
    () => pushTarget({ target_type: 'CategoryTag', target_id: 3 }),
    page('push', 'category', 3, { category_tag: true }),
  ],
  ['a campaign', () => pushTarget({ target_type: 'MobileWidget', target_id: 3 }), page('push', 'highlight', 3)],
  ['a target without its id', () => pushTarget({ target_type: 'Package', target_id: 0 }), undefined],
  [
    'a web page',
    () => pushTarget({ target_type: 'WebURL', link: 'https://a.test' }),
    ['push', 'web_view_modal', { url: 'https://a.test', full_screen: false }],
  ],
  [
    'a web page on the whole screen',
    () => pushTarget({ target_type: 'WebURL', link: 'https://a.test' }, { isWebViewFullScreen: true }),
    ['push', 'web_view_full_screen_modal', { url: 'https://a.test', full_screen: true }],
  ],
  ['a web page without an address', () => pushTarget({ target_type: 'WebURL', link: '' }), undefined],
  [
    'a web page with the id of something',
    () => pushTarget({ target_type: 'WebURL', link: 'https://a.test', target_id: 3 }),
    undefined,
  ],
  ['no banner', () => pushTarget(undefined), undefined],
])('%s', (_, press, move) => {
  press();
  expect(moves.splice(0)).toEqual(move ? [move] : []);
});
