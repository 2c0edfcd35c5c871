import { begunOrders, noteOrder } from './begunOrders';
import type { OrderResponse } from './schemas';

const read = (slug: string, status: string, of: { offline_payment_id?: number; cart_slug?: string } = {}) =>
  noteOrder(slug, {
    data: { id: slug, type: 'order', attributes: { slug, status, payment_mode: 'regular', ...of } },
  } as OrderResponse);

const BILL = { offline_payment_id: 7 };

beforeEach(() => begunOrders.reset());

test.each<[what: string, readings: Parameters<typeof read>[], states: string[]]>([
  [
    'the next order of a bill takes the place of an open one, which may still be read',
    [
      ['a', 'initiated', BILL],
      ['b', 'initiated', BILL],
      ['a', 'voided', BILL],
    ],
    ['a failed', 'b open'],
  ],
  [
    'so does that of a cart, and what is paid stays so',
    [
      ['a', 'complete', { cart_slug: 'x' }],
      ['b', 'initiated', { cart_slug: 'x' }],
      ['c', 'initiated', { cart_slug: 'x' }],
    ],
    ['a paid', 'b failed', 'c open'],
  ],
  [
    'orders that don’t say what they are for leave each other alone, and no status says nothing',
    [
      ['a', 'initiated'],
      ['b', 'initiated'],
      ['b', ''],
    ],
    ['a open', 'b open'],
  ],
])('%s', (_, readings, states) => {
  for (const reading of readings) read(...reading);
  expect(begunOrders.get().orders.map(({ slug, state }) => `${slug} ${state}`)).toEqual(states);
});
