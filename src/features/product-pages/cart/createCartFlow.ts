import { reportError } from '@/platform/errorReports/reportError';
import { createSpotPause } from '@/platform/gestures/pressPause';
import { createListeners } from '@/platform/listeners/createListeners';

/** What the sheet shows: the choice of add-ons ("configuration") or of a branch, or related packages ("products"). */
type CartStep = 'configuration' | 'branch' | 'products';

export type CartFlowState = {
  isOpen: boolean;
  step: CartStep;
  branchId?: number;
  /** The slug of the cart that the package was added to. */
  cartId: string;
  /** "side": a secondary action, such as adding the package without a branch. */
  work: 'none' | 'main' | 'side';
  /** How many of each related package were added from here, by package id. */
  related: Record<number, number>;
};

type Selection = Record<string, number[]>;

/** What the flow needs from its screen. Requests reject when they fail. */
export type CartFlowActions = {
  /** The package has add-ons to choose from. */
  hasOptions: boolean;
  /** The ids of the branches that offer the package. */
  findBranches: () => Promise<number[]>;
  /** Adds a package to the cart, and returns the cart's slug. */
  add: (request: { packageId?: number; branchId?: number; selection?: Selection }) => Promise<string>;
  setBranch: (cartId: string, branchId: number) => Promise<unknown>;
  hasRelated: (cartId: string, branchId: number) => Promise<boolean>;
  showAdded: () => void;
  /** Tells the user. The flow itself reports the error. */
  onFailure: (error: unknown) => void;
  openCart: (cartId: string) => void;
};

/** How long the sheet takes to slide away. */
export const SHEET_CLOSES_MS = 350;

/**
 * Leads a package into the cart, from the press on the bar to the cart's page. While one press is being handled others are
 * ignored: a double tap would buy two.
 */
export const createCartFlow = (actions: CartFlowActions) => {
  const start = (): CartFlowState => ({
    isOpen: false,
    step: actions.hasOptions ? 'configuration' : 'branch',
    branchId: undefined,
    cartId: '',
    work: 'none',
    related: {},
  });

  let state = start();
  /** Reports the last press on the bar. */
  let trackPress: (() => void) | undefined;
  let ending: ReturnType<typeof setTimeout> | undefined;
  /** Whether the sheet was closed since the last press on the bar. If so, it must not open again by itself. */
  let isClosed = false;
  /** The package is in the cart, but the user hasn't seen that yet. Without a toast they would add it again. */
  let isToastDue = false;
  const changes = createListeners<void>();

  const set = (part: Partial<CartFlowState>) => {
    state = { ...state, ...part };
    changes.notify();
  };

  const reset = () => {
    clearTimeout(ending);
    trackPress = undefined;
    set({ ...start(), work: state.work });
  };

  const showDueToast = () => {
    if (isToastDue) actions.showAdded();
    isToastDue = false;
  };

  /** The content is reset only when the sheet is out of sight. */
  const close = () => {
    isClosed = true;
    showDueToast();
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
      const pauseSpot = createSpotPause();
      try {
        await act(...args);
      } catch (error) {
        fail(error);
      } finally {
        set({ work: 'none' });
        if (isClosed) showDueToast();
        pauseSpot();
      }
    };

  const add = async (request: { branchId?: number; selection?: Selection }) => {
    const cartId = await actions.add(request).catch(fail);
    if (!cartId) return false;
    set({ cartId });
    isToastDue = true;
    return true;
  };

  const offerRelated = async (branchId: number) => {
    const hasRelated = await actions.hasRelated(state.cartId, branchId).catch(reportError);
    if (hasRelated && !isClosed) {
      isToastDue = false;
      set({ step: 'products', isOpen: true });
    }
    return hasRelated;
  };

  /** Adds the package for this branch. One with add-ons is in the cart already, and only gets its branch. */
  const addForBranch = async (branchId: number) => {
    set({ branchId });
    if (!actions.hasOptions) return add({ branchId });
    // If this fails, the cart asks for the branch before the payment.
    await actions.setBranch(state.cartId, branchId).catch(reportError);
    return true;
  };

  const showCart = () => {
    const { cartId } = state;
    isToastDue = false;
    close();
    actions.openCart(cartId);
  };

  /** The only branch needs no choice: goes on to the related packages, or to the cart. */
  const finishWithOnlyBranch = async (branchId: number) => {
    const isAdded = await addForBranch(branchId);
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

    begin: withLock('main', async (track: () => void) => {
      reset();
      isClosed = false;
      const branches = actions.hasOptions ? [] : await actions.findBranches();
      trackPress = track;
      trackPress();
      const [only, ...others] = branches;
      if (only !== undefined && others.length === 0) return finishWithOnlyBranch(only);
      set({ isOpen: true });
    }),

    /** Adds the package with the chosen add-ons. If the branches can't be loaded afterwards, it stays in the cart. */
    confirmOptions: withLock('main', async (selection: Selection) => {
      if (state.step !== 'configuration') return;
      if (!(await add({ selection }))) return close();
      const [only, ...others] = (await actions.findBranches().catch(reportError)) ?? [];
      if (only !== undefined && others.length === 0) return finishWithOnlyBranch(only);
      set({ step: 'branch' });
    }),

    addWithBranch: withLock('main', async (branchId: number) => {
      const isAdded = await addForBranch(branchId);
      const hasRelated = isAdded && (await offerRelated(branchId));
      if (!hasRelated) close();
    }),

    addWithoutBranch: withLock('side', async () => {
      if (!trackPress) return;
      // Reported again, as a press of its own.
      trackPress();
      if (!actions.hasOptions) await add({});
      close();
    }),

    /** Adds another package at the same branch. Rejects when that fails: the sheet is open and shows the error itself. */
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
