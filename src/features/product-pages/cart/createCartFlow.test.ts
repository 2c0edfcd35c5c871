import type { PaymentMode } from '@/api/orders/paymentModes';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { type CartFlowActions, createCartFlow, SHEET_CLOSES_MS } from './createCartFlow';

type World = {
  hasOptions?: boolean;
  branches?: number[] | 'down';
  related?: boolean | 'down';
  /** The cart slugs that successive adds return. A missing one makes the add fail. */
  adds?: (string | undefined)[];
  /** How long an add takes, in milliseconds. */
  delay?: number;
};

const open = ({ hasOptions = false, branches = [71], related = false, adds = ['cart'], delay = 0 }: World = {}) => {
  const log: string[] = [];
  const slugs = [...adds];
  const record = (what: string) => {
    log.push(what);
  };
  const answer = async <T>(value: T | 'down') => {
    await null;
    if (value === 'down') throw new ExpectedError('down');
    return value as T;
  };
  const actions: CartFlowActions = {
    hasOptions,
    findBranches: () => answer(branches),
    add: async (request) => {
      record(`add ${JSON.stringify(request)}`);
      if (delay) await new Promise((done) => setTimeout(done, delay));
      return answer(slugs.shift() ?? 'down');
    },
    setBranch: async (cartId, branchId) => record(`${cartId} at ${branchId}`),
    hasRelated: () => answer(related),
    showAdded: () => record('toast'),
    onFailure: () => record('error'),
    openCart: (cartId) => record(`open ${cartId}`),
  };
  const flow = createCartFlow(actions);
  const begin = (payment: PaymentMode) => flow.begin(() => record(payment));
  return { flow, begin, log };
};

/** Lets the requests answer and the sheet slide away. */
const settle = () => jest.advanceTimersByTimeAsync(SHEET_CLOSES_MS);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('opens the cart directly if there is nothing to choose, and ignores a double tap', async () => {
  const { flow, begin, log } = open();
  begin('qr_code');
  begin('qr_code');
  await settle();
  expect(log).toEqual(['qr_code', 'add {"branchId":71}', 'open cart']);
  expect(flow.get()).toMatchObject({ isOpen: false, work: 'none' });
});

test('offers related packages in the sheet before opening the cart', async () => {
  const { flow, begin, log } = open({ related: true, adds: ['cart', undefined, 'other'] });
  begin('regular');
  await settle();
  expect(flow.get()).toMatchObject({ isOpen: true, step: 'products', branchId: 71, cartId: 'cart' });
  await expect(flow.addRelated(9)).rejects.toThrow('down');
  expect(flow.get()).toMatchObject({ related: {}, work: 'none' });
  await flow.addRelated(9);
  expect(flow.get().related).toEqual({ 9: 1 });
  flow.goToCart();
  expect(log.at(-1)).toBe('open other');
  await settle();
  expect(flow.get()).toMatchObject({ isOpen: false, step: 'branch', cartId: '', branchId: undefined });
});

test('asks for the branch if there are several', async () => {
  const { flow, begin, log } = open({ branches: [71, 72] });
  await begin('regular');
  expect(flow.get()).toMatchObject({ isOpen: true, step: 'branch' });
  await flow.addWithBranch(71);
  await settle();
  expect(log).toEqual(['regular', 'add {"branchId":71}', 'toast']);
  expect(flow.get().isOpen).toBe(false);
});

test('adds the package without a branch', async () => {
  const { flow, begin, log } = open({ branches: [] });
  await begin('regular');
  await flow.addWithoutBranch();
  await settle();
  expect(log).toEqual(['regular', 'regular', 'add {}', 'toast']);
  expect(flow.get().isOpen).toBe(false);
});

test('asks for add-ons first, and adds the package once even if the branches fail to load', async () => {
  const { flow, begin, log } = open({ hasOptions: true, branches: 'down' });
  await begin('regular');
  expect(flow.get()).toMatchObject({ isOpen: true, step: 'configuration' });
  await flow.confirmOptions({ 12: [5] });
  expect(flow.get()).toMatchObject({ isOpen: true, step: 'branch', cartId: 'cart' });
  await flow.confirmOptions({ 12: [5] });
  await flow.addWithBranch(72);
  expect(log).toEqual(['regular', 'add {"selection":{"12":[5]}}', 'cart at 72', 'toast']);
});

test.each<[string, World]>([
  ['loading the branches', { branches: 'down' }],
  ['adding the package', { adds: [] }],
  ['loading the related packages', { related: 'down' }],
])('ends if %s fails, and accepts the next press', async (_, world) => {
  const { flow, begin, log } = open(world);
  begin('regular');
  await settle();
  await settle();
  expect(flow.get()).toMatchObject({ isOpen: false, work: 'none' });
  expect(log.filter((entry) => entry.startsWith('open'))).toEqual([]);
  // If the package is in the cart all the same, a toast says so.
  expect(log.includes('toast')).toBe(world.related === 'down');
  const before = log.length;
  begin('regular');
  await settle();
  expect(log.length).toBeGreaterThan(before);
});

test('stays open if the user presses again right after closing the sheet', async () => {
  const { flow, begin, log } = open({ branches: [71, 72] });
  await begin('regular');
  flow.close();
  await begin('qr_code');
  await settle();
  expect(flow.get()).toMatchObject({ isOpen: true });
  await flow.addWithoutBranch();
  expect(log).toContain('toast');
});

test.each<[string, World]>([
  ['with a branch', { branches: [71, 72], related: true }],
  ['with add-ons', { hasOptions: true, related: true }],
  ['with add-ons and several branches', { hasOptions: true, branches: [71, 72] }],
  ['that can’t be added', { hasOptions: true, adds: [] }],
])('stays closed, and shows the result, if closed while adding a package %s', async (_, world) => {
  const { flow, begin, log } = open({ ...world, delay: 2 * SHEET_CLOSES_MS });
  await begin('regular');
  if (world.hasOptions) flow.confirmOptions({ 12: [5] });
  else flow.addWithBranch(71);
  flow.close();
  await jest.advanceTimersByTimeAsync(5 * SHEET_CLOSES_MS);
  expect(flow.get()).toMatchObject({ isOpen: false, work: 'none' });
  const [payment, add, ...shown] = log.filter((entry) => entry !== 'cart at 71');
  expect([payment, add?.slice(0, 3), ...shown]).toEqual(['regular', 'add', world.adds ? 'error' : 'toast']);
});

test('shows once that the package was added if the sheet is closed at the choice of a branch', async () => {
  const { flow, begin, log } = open({ hasOptions: true, branches: [71, 72] });
  await begin('regular');
  await flow.confirmOptions({ 12: [5] });
  expect(log).not.toContain('toast');
  flow.close();
  await settle();
  flow.close();
  expect(log.filter((entry) => entry === 'toast')).toHaveLength(1);
});
