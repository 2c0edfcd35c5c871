import { mockPhone } from '@/api/testing/mockPhone';

mockPhone();
const { pagesForNextUser }: typeof import('./resetPagesOnUserChange') = require('./resetPagesOnUserChange');

type Page = { key?: string; name: string; params?: object; state?: { index?: number; routes: Page[] } };

const page = (key: string, params?: object): Page => ({ key, name: key, params });
const stack = (key: string, ...routes: Page[]): Page => ({ ...page(key), state: { index: routes.length - 1, routes } });

const [tabs, search, product, form] = ['tabs', 'search', 'product', 'sign_in_modal'].map((key) => page(key));
const home = { name: 'tabs' };
const file = { uri: 'file:///report.pdf' };

test.each<[what: string, open: (Page | undefined)[], left: string[], stay: (Page | undefined)[]]>([
  [
    'only the last member’s page in front, reset',
    [tabs, search, page('sign_in_modal'), product, form],
    ['tabs', 'search', 'sign_in_modal', 'product'],
    [home, { ...page('product', {}), key: 'product+' }, form],
  ],
  [
    'the pages that they have opened as a guest, unchanged',
    [tabs, search, product, form],
    ['search'],
    [tabs, product, form],
  ],
  [
    'the selected tab, unchanged',
    [stack('tabs', page('home'), page('profile'))],
    ['tabs'],
    [stack('tabs', page('home'), page('profile'))],
  ],
  [
    'the home page in place of a payment',
    [stack('payment', page('details', { id: 'order-1' })), form],
    ['payment'],
    [home, form],
  ],
  [
    'the list of orders in place of an open order',
    [stack('order', page('list'), page('details', { id: 5 }))],
    ['order'],
    [home, stack('order', { ...page('list', {}), key: 'list+' })],
  ],
  [
    'a feature’s first page, without personal parameters',
    [stack('chat', page('details', { id: 5, message: 'Hi', query: 'a', file }), page('result', { answers: {} }))],
    ['chat'],
    [home, { ...page('chat'), state: { index: 0, routes: [{ ...page('details', { id: 5 }), key: 'details+' }] } }],
  ],
])('the next user finds %s', (_, open, left, stay) => {
  expect(pagesForNextUser(open as never, left)).toEqual(stay);
});
