import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const mockComeBack = new Set<(state: string) => void>();
jest.mock('@/platform/appState/appState', () => ({
  onAppStateChange: (listener: (state: string) => void) => {
    mockComeBack.add(listener);
    return () => mockComeBack.delete(listener);
  },
}));

const MALI = { username: '7', password: '{"sessionSecret":"token","mobile":"081"}' };

const paid = { payment_mode: 'regular', slug: '1', status: 'complete', short_url: '' };
const order = (id: string, drawn: object) => ({ id, type: 'order', attributes: { ...paid, ...drawn } });

test.each([
  ['is empty for a member who has bought nothing', { data: [], meta: {} }, []],
  ['is empty if the response is null', null, []],
  ['fails if the response has no data', { meta: {} }, 'failed'],
])('the list of orders %s', async (_, answer, shown) => {
  mockPhone({ entry: MALI, marketplace: () => answer });
  const { useOrders }: typeof import('./orderQueries') = require('./orderQueries');
  const screen = await renderQueryHook(() => useOrders(''));
  const { data: list, isError } = screen.last();
  expect(isError ? 'failed' : list?.pages.flatMap(({ data }) => data)).toEqual(shown);
});

test('refetches all loaded pages when the app returns to the front', async () => {
  let orders = { ids: ['4', '3', '2', '1'], status: 'old' };
  mockPhone({
    entry: MALI,
    marketplace: ({ path }) => {
      const end = 2 * Number(/page=(\d+)/.exec(path)?.[1]);
      const { ids, status } = orders;
      const data = ids.slice(end - 2, end).map((id) => order(id, { offline_payment: true, status }));
      return { data, meta: { next_page: ids.length > end ? end / 2 + 1 : null } };
    },
  });
  const { useOrders }: typeof import('./orderQueries') = require('./orderQueries');
  const screen = await renderQueryHook(() => useOrders(''));
  const { fetchNextPage } = screen.last();
  await screen.during(fetchNextPage);

  const returnToApp = async () => {
    await screen.during(() => {
      for (const listener of mockComeBack) listener('active');
    });
    const shown = screen.last().data?.pages.flatMap(({ data }) => data);
    return shown?.map(({ id, attributes }) => `${id} ${attributes.status}`).join();
  };
  orders = { ...orders, status: 'new' };
  expect(await returnToApp()).toBe('4 new,3 new,2 new,1 new');
  orders = { ids: ['5', ...orders.ids], status: 'newest' };
  expect(await returnToApp()).toBe('5 newest,4 newest,3 newest,2 newest');
});

test('reads a purchase together with the begun payments, as it may still ask for what was just paid', async () => {
  let status = 'initiated';
  mockPhone({
    entry: MALI,
    marketplace: ({ path }) =>
      path.startsWith('/orders/') ? { data: order('4', { status }) } : { data: { id: '31', attributes: {} } },
  });
  const { useOrderItem }: typeof import('./orderQueries') = require('./orderQueries');
  const { useOrder }: typeof import('@/api/orders/useOrder') = require('@/api/orders/useOrder');
  const payment = await renderQueryHook(() => useOrder('4', {}));
  status = 'complete';
  await renderQueryHook(() => useOrderItem('31'));
  expect(payment.last().data?.data.attributes.status).toBe('complete');
});
