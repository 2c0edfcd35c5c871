import { AbortError, reportError } from '@/platform/errorReports/reportError';

/**
 * The states of a visit, and who causes them:
 * - open: the page or window is in front. `runWhenInFront` runs its steps at once.
 * - covered: the user, a link or a notification opened another page over it. Steps wait. (A window doesn't cover its page.)
 * - closed by the user, who went back or closed the window: `signal` aborts, and further steps are dropped.
 * - closed by its own work, with `close()`: the same, but a window passes its steps on to the page below.
 *
 * `VisitProvider` reports the changes. A window inside another one is unmounted while both are covered, and resumed later.
 */

type Act = () => unknown;

/**
 * One stay of the user on a page, or in a window that is open. Work takes the visit it was started in, as the user may be
 * in the next one after an `await`.
 */
export type Visit = {
  /** Aborts when the visit ends. Pass it to requests that nobody needs any more then. */
  signal: AbortSignal;
  /** Stops work whose visit has ended. Call it before each step that costs, reveals or changes something. */
  throwIfEnded: () => void;
  /** Shows something or opens a page: at once, or when the visit is in front again. Never after the user has left. */
  runWhenInFront: (act: Act) => void;
  /** `false` while another page covers this one, and once the visit has ended. Use it for work that can be skipped then. */
  isInFront: () => boolean;
  /**
   * Closes this page or this opening of the window, never a later one. For a window, `then` and all waiting steps run on the
   * page below. Does nothing if the user has closed it already.
   */
  close: (then?: Act) => void;
  /** Keeps the user from closing the window, and those around it, until the returned function is called. */
  blockClosing: () => () => void;
  /** The visit to the page below a window, for messages that the user has to see even after closing the window. */
  page: Visit;
  /** Returns the value that `begin` created under this name, and keeps it until the visit ends. See `useVisitState`. */
  getOrCreate: <Thing>(name: unknown, begin: () => Thing) => Thing;
};

/** Closes a page or window. Returns `false` if that isn't possible now. */
export type CloseHandler = (event?: unknown) => unknown;

type OwnerStatus = {
  isInFront: boolean;
  /** Like `isInFront`, but up to date before a new page is rendered. */
  isFocused?: () => boolean;
  /** Without it, `close()` closes the parent. */
  leave?: CloseHandler;
};

const attempt = async (act: Act) => {
  try {
    await act();
  } catch (error) {
    reportError(error);
  }
};

/**
 * `true` while any visit's `close()` runs. That may call `requestClose` of the window around, which then knows that it isn't the
 * user who closes it.
 */
let isCloseRunning = false;

type VisitOwner = ReturnType<typeof createVisit>;

const pausedVisits = (around: Visit, window: object) => around.getOrCreate(window, (): VisitOwner[] => []);

/** The visit for a component that is just mounted: the paused one to this window, or else a new one. */
export const resumeVisit = (around: Visit, window?: object): VisitOwner =>
  (window && pausedVisits(around, window).shift()) ?? createVisit(around, window);

/** `around` is the parent visit. `window` identifies a window; without it the visit is to a page. */
export const createVisit = (around?: Visit, window?: object) => {
  const ending = new AbortController();
  const { signal } = ending;
  let status: OwnerStatus = { isInFront: true };
  const waiting: Act[] = [];
  /** The window was closed by its own work: further steps go to the page below. */
  let isClosed = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** Each block, with the function that releases the same block in the parent. */
  const blocks = new Map<object, (() => void) | undefined>();
  const kept = new Map<unknown, unknown>();

  const releaseBlock = (block: object) => {
    blocks.get(block)?.();
    blocks.delete(block);
  };
  const passOn = () => {
    for (const act of waiting.splice(0)) if (window) around?.runWhenInFront(act);
  };

  const visit: Visit = {
    signal,
    throwIfEnded: () => {
      if (signal.aborted) throw new AbortError();
    },
    runWhenInFront: (act) => {
      if (isClosed) around?.runWhenInFront(act);
      else if (signal.aborted) return;
      else if (visit.isInFront() && waiting.length === 0) attempt(act);
      else waiting.push(act);
    },
    isInFront: () => !signal.aborted && status.isInFront && (status.isFocused?.() ?? around?.isInFront() ?? true),
    close: (then) => {
      if (signal.aborted) return;
      // The work is done: it no longer keeps the window from closing.
      for (const block of blocks.keys()) releaseBlock(block);
      if (!status.leave) return around?.close(then);
      isCloseRunning = true;
      try {
        status.leave();
      } finally {
        isCloseRunning = false;
      }
      isClosed = Boolean(window);
      passOn();
      // `close` may be used as `onPress`, which passes an event.
      if (!(then instanceof Function)) return;
      if (window) around?.runWhenInFront(then);
      else attempt(then);
    },
    blockClosing: () => {
      const block = {};
      blocks.set(block, around?.blockClosing());
      return () => releaseBlock(block);
    },
    get page() {
      return (window && around?.page) || visit;
    },
    getOrCreate: <Thing>(name: unknown, begin: () => Thing) => {
      if (!kept.has(name)) kept.set(name, begin());
      return kept.get(name) as Thing;
    },
  };

  /** Runs one waiting step after the other. If one opens another page, the rest go on waiting. */
  const proceed = () => {
    if (timer !== undefined || waiting.length === 0 || !visit.isInFront()) return;
    timer = setTimeout(() => {
      timer = undefined;
      const act = visit.isInFront() ? waiting.shift() : undefined;
      if (act) attempt(act);
      proceed();
    });
  };

  const owner = {
    visit,
    /** Called when the user wants to close the window. Returns `false` while that is blocked. */
    requestClose: (event?: unknown) => {
      if (blocks.size > 0) return false;
      if (isCloseRunning && window) isClosed = true;
      return (status.leave ?? (() => around?.close()))(event) !== false;
    },
    update: (next: OwnerStatus) => {
      status = next;
    },
    proceed,
    end: () => {
      passOn();
      ending.abort();
    },
    /**
     * Ends the visit, except for a window inside another window while a page covers both: the outer one unmounts it then, and
     * `resumeVisit` continues the visit later.
     */
    handleUnmount: () => {
      const isNested = window && around && around.page !== around;
      if (!isNested || signal.aborted || around.signal.aborted || around.isInFront()) return owner.end();
      status = { ...status, isInFront: false };
      around.signal.addEventListener('abort', owner.end);
      pausedVisits(around, window).push(owner);
    },
  };
  return owner;
};
