import { cartOf } from '../testing/cartOf';
import { MockRefusal, mockPhone } from '../testing/mockPhone';

type Line = { count: number; branch?: string | null };

/** "answers in vain": the request is carried out, but its answer is lost. */
type Trouble = 'refuses' | 'is down' | 'answers in vain';

/** A marketplace with one cart. The first request that matches fails in the given way. */
const open = (start: Record<string, Line>, request: RegExp, trouble: Trouble) => {
  const lines = new Map(Object.entries(start));
  let isInTrouble = true;

  const cart = () => {
    const response = cartOf('mine');
    const packages = [...lines].map(([id, { count }]) => ({
      id,
      type: 'package',
      attributes: { name: 'Scaling', image: 'https://img.test/1', price: 900, selected: true, count },
    }));
    response.data.attributes.brands = [{ id: '1', name: 'Siripha', packages }];
    return response;
  };

  const { requests } = mockPhone({
    stored: { device_session: '{"id":"phone"}', ...(lines.size > 0 && { cart_session: '{"id":"mine"}' }) },
    marketplace: ({ method, path }) => {
      const isHit = isInTrouble && request.test(`${method} ${path}`);
      if (isHit) isInTrouble = false;
      if (isHit && trouble === 'refuses') return new MockRefusal(422);
      if (isHit && trouble === 'is down') return new MockRefusal(500);

      const id = /\/(\d+)/.exec(path)?.[1] ?? '5';
      const line = lines.get(id) ?? { count: 0 };
      if (path.includes('/carts_packages/')) lines.set(id, { ...line, branch: /location_id=(\d+)/.exec(path)?.[1] });
      else if (method !== 'GET') lines.set(id, { ...line, count: line.count + 1 });
      if (isHit) throw new TypeError('Network request failed');
      return cart();
    },
  });
  const { addToCart, setLineDetails }: typeof import('./addToCart') = require('./addToCart');
  return {
    lines,
    madeCarts: () => requests.filter(({ method }) => method === 'POST').length,
    chooseInCart: (branchId: number) => setLineDetails('mine', { packageId: 5, branchId }),
    press: (packageId = 5) =>
      addToCart({ packageId, branchId: 71 }).then(
        () => 'added',
        () => 'failed',
      ),
  };
};

const OTHER = { 8: { count: 2, branch: '70' } };

describe.each<Trouble>(['refuses', 'is down', 'answers in vain'])('when the marketplace %s', (trouble) => {
  test.each<[string, RegExp, Record<string, Line>]>([
    ['the package', /PUT .*\/packages/, OTHER],
    ['the branch', /carts_packages/, OTHER],
    ['the branch of the first package', /carts_packages/, {}],
    ['the branch of another unit', /carts_packages/, { ...OTHER, 5: { count: 3, branch: '70' } }],
  ])('a retry never adds a second unit (failure at %s)', async (_, request, start) => {
    const { lines, press } = open(start, request, trouble);
    // After a lost answer the first press succeeds: the package is found in the cart, and its branch is sent again.
    if (trouble !== 'answers in vain') expect(await press()).toBe('failed');
    expect(await press()).toBe('added');
    const before = start[5]?.count ?? 0;
    expect(Object.fromEntries(lines)).toEqual({ ...start, 5: { count: before + 1, branch: '71' } });
    await press();
    expect(lines.get('5')?.count).toBe(before + 2);
  });
});

test('adds a package again if it was removed from the cart after a failed add', async () => {
  const { lines, press } = open(OTHER, /carts_packages/, 'is down');
  await press();
  await press(8);
  lines.delete('5');
  await press();
  expect(Object.fromEntries(lines)).toEqual({ 5: { count: 1, branch: '71' }, 8: { count: 3, branch: '71' } });
});

test('adds another unit once the cart page has completed a failed add', async () => {
  const { lines, press, chooseInCart } = open(OTHER, /carts_packages/, 'is down');
  await press();
  await chooseInCart(72);
  await press();
  expect(lines.get('5')).toEqual({ count: 2, branch: '71' });
});

test('creates only one cart for two packages that are added at once', async () => {
  const { lines, madeCarts, press } = open({}, /nothing/, 'is down');
  expect(await Promise.all([press(), press(8)])).toEqual(['added', 'added']);
  expect(Object.fromEntries(lines)).toEqual({ 5: { count: 1, branch: '71' }, 8: { count: 1, branch: '71' } });
  expect(madeCarts()).toBe(1);
});
