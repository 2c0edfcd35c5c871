import { startPhone } from '@/api/testing/startPhone';

startPhone();
const { pagesOfNext }: typeof import('./renewPages') = require('./renewPages');

type Page = { key?: string; name: string; params?: object; state?: { index?: number; routes: Page[] } };

const page = (key: string, params?: object): Page => ({ key, name: key, params });
const stack = (key: string, ...routes: Page[]): Page => ({ ...page(key), state: { index: routes.length - 1, routes } });

const [tabs, search, product, form] = ['tabs', 'search', 'product', 'sign_in_modal'].map((key) => page(key));
const file = { uri: 'file:///report.pdf' };

test.each<[what: string, open: (Page | undefined)[], left: string[], stay: (Page | undefined)[]]>([
  [
    'of a member only the page in front, begun anew',
    [tabs, search, product, form],
    ['tabs', 'search', 'product'],
    [tabs, { ...page('product', {}), key: 'product+' }, form],
  ],
  [
    'what they have opened as a guest, as it was',
    [tabs, search, product, form],
    ['tabs', 'search'],
    [tabs, product, form],
  ],
  [
    'the home, whatever tab was shown',
    [stack('tabs', page('home'), page('profile')), product],
    ['tabs'],
    [{ ...page('tabs'), state: { routes: [page('home')] } }, product],
  ],
  [
    'a feature’s first page, and nothing that was handed to it',
    [stack('chat', page('details', { id: 5, message: 'Hi', file }), page('result', { answers: {} }))],
    ['chat'],
    [
      { name: 'tabs' },
      { ...page('chat'), state: { index: 0, routes: [{ ...page('details', { id: 5 }), key: 'details+' }] } },
    ],
  ],
])('whoever takes a member’s place finds %s', (_, open, left, stay) => {
  expect(pagesOfNext(open as never, left)).toEqual(stay);
});
