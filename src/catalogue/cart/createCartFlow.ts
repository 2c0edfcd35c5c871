import type { PaymentMode } from '@/api/orders/orderState';
import { reportError } from '@/platform/errorReports/reportError';
import { keepPressedPlace } from '@/platform/gestures/pressPause';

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
};

export type Selection = Record<string, number[]>;

/** What the flow has done for it. Requests reject when they fail. */
export type CartFlowTools = {
  hasOptions: () => boolean;
  /** The branches that have the package. */
  findBranches: () => Promise<number[]>;
  /** Puts a package into the cart: the cart's slug, or nothing when it failed. */
  add: (request: { packageId?: number; branchId?: number; selection?: Selection }) => Promise<string | undefined>;
  setBranch: (cartId: string, branchId: number) => Promise<unknown>;
  hasRelated: (cartId: string, branchId: number) => Promise<boolean>;
  showAdded: () => void;
  /** The person hears of it; it is reported here. */
  onFailure: () => void;
  /** Closes what the bar stands in, a gallery for instance. */
  closeOuter: () => Promise<unknown>;
  openCart: (cartId: string, payment: PaymentMode | undefined) => void;
  onPayment: (payment: PaymentMode) => void;
};

/** The sheet slides away before anything else happens. */
export const SLIDE = 350;

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/**
 * The way of a package into the cart, from the press on the bar to the cart's page. One press at a time: while one is
 * worked on, others do nothing, or a double tap would buy two.
 */
export const createCartFlow = (tools: CartFlowTools) => {
  const start = (): CartFlowState => ({
    isOpen: false,
    step: tools.hasOptions() ? 'configuration' : 'cart',
    branchId: undefined,
    cartId: '',
    work: 'none',
  });

  let state = start();
  let payment: PaymentMode | undefined;
  let ending: ReturnType<typeof setTimeout> | undefined;
  /** Since the last press on the bar. What is under way then ends quietly: nothing comes up again. */
  let isClosed = false;
  let lastRelated: Promise<unknown> = Promise.resolve();
  const listeners = new Set<() => void>();

  const set = (part: Partial<CartFlowState>) => {
    state = { ...state, ...part };
    for (const listener of listeners) listener();
  };

  const reset = () => {
    clearTimeout(ending);
    payment = undefined;
    set({ ...start(), work: state.work });
  };

  /** The sheet keeps its face until it is out of sight. */
  const close = () => {
    isClosed = true;
    set({ isOpen: false });
    clearTimeout(ending);
    ending = setTimeout(reset, SLIDE);
  };

  /** Nothing more comes up: a package that is in the cart says so, or the next press would buy another. */
  const finish = async (isAdded = false) => {
    if (isClosed) return;
    if (isAdded) tools.showAdded();
    await tools.closeOuter();
    close();
  };

  const taking =
    <Args extends unknown[]>(work: 'main' | 'side', act: (...args: Args) => Promise<unknown>) =>
    async (...args: Args) => {
      if (state.work !== 'none') return;
      set({ work });
      const endAtPlace = keepPressedPlace();
      try {
        await act(...args);
      } catch (error) {
        tools.onFailure();
        reportError(error);
      } finally {
        set({ work: 'none' });
        endAtPlace();
      }
    };

  const offerRelated = async (branchId: number) => {
    const hasRelated = await tools.hasRelated(state.cartId, branchId).catch(reportError);
    if (hasRelated && !isClosed) set({ step: 'products', isOpen: true });
    return hasRelated;
  };

  /** The package goes to this branch; a line with add-ons is in the cart already. */
  const take = async (branchId: number) => {
    set({ branchId });
    if (tools.hasOptions()) {
      // The cart asks for the branch again before it is paid.
      await tools.setBranch(state.cartId, branchId).catch(reportError);
      return true;
    }
    const cartId = await tools.add({ branchId });
    if (cartId) set({ cartId });
    return Boolean(cartId);
  };

  /** There was nothing to choose: on to what else there is, or to the cart. */
  const handOver = async (branchId: number) => {
    const isAdded = await take(branchId);
    const hasRelated = isAdded ? await offerRelated(branchId) : undefined;
    if (hasRelated === undefined) return finish(isAdded);
    if (hasRelated || isClosed) return;
    const { cartId } = state;
    const chosen = payment;
    await tools.closeOuter();
    set({ isOpen: false });
    await wait(SLIDE);
    reset();
    tools.openCart(cartId, chosen);
  };

  return {
    get: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    close,

    /** A press on the bar. */
    begin: taking('main', async (type: PaymentMode) => {
      reset();
      isClosed = false;
      const branches = tools.hasOptions() ? [] : await tools.findBranches();
      payment = type;
      tools.onPayment(type);
      const [only, ...others] = branches;
      if (only !== undefined && others.length === 0) return handOver(only);
      set({ isOpen: true });
    }),

    /** The add-ons are chosen. Whatever comes after, the package is in the cart now. */
    confirmOptions: taking('main', async (selection: Selection) => {
      if (state.step !== 'configuration') return;
      const cartId = await tools.add({ selection });
      if (!cartId) return finish();
      set({ cartId });
      const [only, ...others] = (await tools.findBranches().catch(reportError)) ?? [];
      if (only !== undefined && others.length === 0) return handOver(only);
      set({ step: 'cart' });
    }),

    addWithBranch: taking('main', async (branchId: number) => {
      const isAdded = await take(branchId);
      const hasRelated = isAdded && (await offerRelated(branchId));
      if (!hasRelated) return finish(isAdded);
    }),

    addWithoutBranch: taking('side', async () => {
      if (!payment) return;
      tools.onPayment(payment);
      const cartId = tools.hasOptions() ? state.cartId : await tools.add({});
      if (cartId) tools.showAdded();
      return finish();
    }),

    /** Another package at the same branch; tells whether it is in the cart. They go there one after the other. */
    addRelated: (packageId: number) => {
      const { branchId } = state;
      const adding = lastRelated.then(async () => {
        set({ work: 'side' });
        const cartId = await tools.add({ packageId, branchId }).catch(reportError);
        set({ work: 'none', cartId: cartId ?? state.cartId });
        return Boolean(cartId);
      });
      lastRelated = adding;
      return adding;
    },

    goToCart: async () => {
      const { cartId } = state;
      const chosen = payment;
      close();
      await tools.closeOuter();
      tools.openCart(cartId, chosen);
    },
  };
};

export type CartFlow = ReturnType<typeof createCartFlow>;
