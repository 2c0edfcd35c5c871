import { openScreen } from '@/api/testing/openScreen';
import { startPhone } from '@/api/testing/startPhone';

const MALI = { username: '7', password: '{"sessionSecret":"token","mobile":"081"}' };

const paid = { payment_mode: 'regular', slug: '1', status: 'complete', short_url: '' };
const order = (id: string, drawn: object) => ({ id, type: 'order', attributes: { ...paid, ...drawn } });
const empty = order('1', { order_items: [] });
const bill = order('2', { offline_payment: true });
const bought = order('3', { order_items: [{ id: '31', type: 'order_item', attributes: { slug: '31' } }] });

test.each([
  ['the readable ones', [empty, bill, bought], ['2', '3']],
  ['none to who has bought nothing', [], []],
  ['another try in place of “no orders”', [empty], 'failed'],
  ['another try without an answer to read', undefined, 'failed'],
])('of a member’s orders the list shows %s', async (_, data, shown) => {
  startPhone({ entry: MALI, marketplace: () => ({ data, meta: {} }) });
  const { useOrders }: typeof import('./reads') = require('./reads');
  const screen = await openScreen(() => useOrders(''));
  const { data: list, isError } = screen.last();
  expect(isError ? 'failed' : list?.pages.flatMap((page) => page.data.map(({ id }) => id))).toEqual(shown);
});
