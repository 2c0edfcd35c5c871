import type { PaymentMode } from '@/api/orders/paymentModes';
import { reportError } from '@/platform/errorReports/reportError';
import { createSpotPause } from '@/platform/gestures/pressPause';
import { createListeners } from '@/platform/listeners/createListeners';

/** What the sheet shows: the add-ons, the branches, or what else people buy there. */
type CartStep = 'configuration' | 'cart' | 'products';

export type CartFlowState = {
  isOpen: boolean;
  step: CartStep;
  branchId?: number;
  /** The cart that received the package. */
  cartId: string;
  /** "side": a press beside the main road, such as leaving the branch for later. */
  work: 'none' | 'main' | 'side';
  /** How many of each related package went into the cart from here. */
  related: Record<number, number>;
};

/** On the bar: the payment that it leads to, and what counts it for the reports. */
type Press = { payment: PaymentMode; count: () => void };

type Selection = Record<string, number[]>;

/** What the flow has done for it. Requests reject when they fail. */
export type CartFlowActions = {
  /** The package is put together from add-ons. */
  hasOptions: boolean;
  /** The branches that have the package. */
  findBranches: () => Promise<number[]>;
  /** Puts a package into the cart, and gives back the cart's slug. */
  add: (request: { packageId?: number; branchId?: number; selection?: Selection }) => Promise<string>;
  setBranch: (cartId: string, branchId: number) => Promise<unknown>;
  hasRelated: (cartId: string, branchId: number) => Promise<boolean>;
  showAdded: () => void;
  /** The person hears of it; it is reported here. */
  onFailure: (error: unknown) => void;
  openCart: (cartId: string, payment: PaymentMode | undefined) => void;
};

/** The sheet slides away before anything else happens. */
export const SHEET_CLOSES_MS = 350;

/**
 * The way of a package into the cart, from the press on the bar to the cart's page. One press at a time: while one is
 * worked on, others do nothing, or a double tap would buy two.
 */
export const createCartFlow = (actions: CartFlowActions) => {
  const start = (): CartFlowState => ({
    isOpen: false,
    step: actions.hasOptions ? 'configuration' : 'cart',
    branchId: undefined,
    cartId: '',
    work: 'none',
    related: {},
  });

  let state = start();
  let press: Press | undefined;
  let ending: ReturnType<typeof setTimeout> | undefined;
  /** Since the last press on the bar. No sheet comes up again then. */
  let isClosed = false;
  /** A package is in the cart, and neither the sheet nor the cart has shown it: unheard, the next press buys another. */
  let isNews = false;
  const changes = createListeners<void>();

  const set = (part: Partial<CartFlowState>) => {
    state = { ...state, ...part };
    changes.notify();
  };

  const reset = () => {
    clearTimeout(ending);
    press = undefined;
    set({ ...start(), work: state.work });
  };

  const tellNews = () => {
    if (isNews) actions.showAdded();
    isNews = false;
  };

  /** The sheet keeps its face until it is out of sight. */
  const close = () => {
    isClosed = true;
    tellNews();
    set({ isOpen: false });
    clearTimeout(ending);
    ending = setTimeout(reset, SHEET_CLOSES_MS);
  };

  const fail = (error: unknown) => {
    actions.onFailure(error);
    reportError(error);
  };

  const withLock =
    <Args extends unknown[]>(work: 'main' | 'side', act: (...args: Args) => Promise<unknown>) =>
    async (...args: Args) => {
      if (state.work !== 'none') return;
      set({ work });
      const endAtPlace = createSpotPause();
      try {
        await act(...args);
      } catch (error) {
        fail(error);
      } finally {
        set({ work: 'none' });
        if (isClosed) tellNews();
        endAtPlace();
      }
    };

  const add = async (request: { branchId?: number; selection?: Selection }) => {
    const cartId = await actions.add(request).catch(fail);
    if (!cartId) return false;
    set({ cartId });
    isNews = true;
    return true;
  };

  const offerRelated = async (branchId: number) => {
    const hasRelated = await actions.hasRelated(state.cartId, branchId).catch(reportError);
    if (hasRelated && !isClosed) {
      isNews = false;
      set({ step: 'products', isOpen: true });
    }
    return hasRelated;
  };

  /** The package goes to this branch; a line with add-ons is in the cart already. */
  const take = async (branchId: number) => {
    set({ branchId });
    if (!actions.hasOptions) return add({ branchId });
    // The cart asks for the branch again before it is paid.
    await actions.setBranch(state.cartId, branchId).catch(reportError);
    return true;
  };

  const showCart = () => {
    const { cartId } = state;
    const payment = press?.payment;
    isNews = false;
    close();
    actions.openCart(cartId, payment);
  };

  /** There was nothing to choose: on to what else there is, or to the cart. */
  const handOver = async (branchId: number) => {
    const isAdded = await take(branchId);
    const hasRelated = isAdded ? await offerRelated(branchId) : undefined;
    if (hasRelated === undefined) close();
    else if (!hasRelated && !isClosed) showCart();
  };

  const countRelated = (packageId: number, change: number) =>
    set({ related: { ...state.related, [packageId]: (state.related[packageId] ?? 0) + change } });

  return {
    get: () => state,
    subscribe: changes.add,
    close,

    begin: withLock('main', async (pressed: Press) => {
      reset();
      isClosed = false;
      const branches = actions.hasOptions ? [] : await actions.findBranches();
      press = pressed;
      press.count();
      const [only, ...others] = branches;
      if (only !== undefined && others.length === 0) return handOver(only);
      set({ isOpen: true });
    }),

    /** The add-ons are chosen. Whatever comes after, the package is in the cart now. */
    confirmOptions: withLock('main', async (selection: Selection) => {
      if (state.step !== 'configuration') return;
      if (!(await add({ selection }))) return close();
      const [only, ...others] = (await actions.findBranches().catch(reportError)) ?? [];
      if (only !== undefined && others.length === 0) return handOver(only);
      set({ step: 'cart' });
    }),

    addWithBranch: withLock('main', async (branchId: number) => {
      const isAdded = await take(branchId);
      const hasRelated = isAdded && (await offerRelated(branchId));
      if (!hasRelated) close();
    }),

    addWithoutBranch: withLock('side', async () => {
      if (!press) return;
      press.count();
      if (!actions.hasOptions) await add({});
      close();
    }),

    /** Another package at the same branch. Rejects when it fails: the sheet is still there to tell it. */
    addRelated: async (packageId: number) => {
      set({ work: 'side' });
      const cartId = await actions.add({ packageId, branchId: state.branchId }).finally(() => set({ work: 'none' }));
      set({ cartId });
      countRelated(packageId, 1);
      if (isClosed) actions.showAdded();
    },
    countRelated,

    goToCart: showCart,
  };
};

export type CartFlow = ReturnType<typeof createCartFlow>;
