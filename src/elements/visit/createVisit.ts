import { AbortError, reportError } from '@/platform/errorReports/reportError';

type Act = () => unknown;

/**
 * One stay of a person at a place: on a page, or at one opening of a window. What they began there ends with it, or
 * reaches them through it. Take it while the work begins: after a wait they may be at the next one.
 */
export type Visit = {
  /** Ends with the visit. Requests that nobody waits for any more take it. */
  signal: AbortSignal;
  /** Ends the work here if they have gone: stands before each step that costs, reveals or changes something. */
  throwIfEnded: () => void;
  /** Tells them or moves on: as soon as the place is in front again, and not at all once they have gone. */
  runWhenInFront: (act: Act) => void;
  /** For what they only meant at that moment, and may be dropped in silence. */
  isInFront: () => boolean;
  /**
   * Closes this page or this very opening, and no later one. What is still to be told or opened `then`, or was waiting, is
   * up to the page around a window. Nothing of this happens if they had closed it themselves.
   */
  close: (then?: Act) => void;
  /** Until the call that it returns, they can't close the window nor what it lies over: what they wrote is being saved. */
  blockClosing: () => () => void;
  /** The visit to the page that a window lies over: for what they have to hear also when they have closed the window. */
  page: Visit;
  /** Under this name, what lasts as long as the visit: see `useKept`. */
  getOrCreate: <Thing>(name: unknown, begin: () => Thing) => Thing;
};

/** Closes the place; `false` when that has to wait. */
export type CloseHandler = (event?: unknown) => unknown;

type OwnerStatus = {
  isInFront: boolean;
  /** Knows before anything is drawn that another page is being opened. */
  isFocused?: () => boolean;
  /** Else what is around it closes. */
  leave?: CloseHandler;
};

const attempt = async (act: Act) => {
  try {
    await act();
  } catch (error) {
    reportError(error);
  }
};

/** While work closes its window: the ones that are asked to close by that aren't closed by the person. */
let isClosing = false;

type VisitOwner = ReturnType<typeof createVisit>;

const pausedVisits = (around: Visit, window: object) => around.getOrCreate(window, (): VisitOwner[] => []);

/** A visit for a place that is drawn now, or the one to this window that went on while it wasn't. */
export const resumeVisit = (around: Visit, window?: object): VisitOwner =>
  (window && pausedVisits(around, window).shift()) ?? createVisit(around, window);

/** The place keeps its visit up to date. `around` is the visit that ends this one with it; `window` says which one it is. */
export const createVisit = (around?: Visit, window?: object) => {
  const ending = new AbortController();
  const { signal } = ending;
  let status: OwnerStatus = { isInFront: true };
  const waiting: Act[] = [];
  /** Work has closed the window: the page around takes over. */
  let isClosed = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** Each with what it holds around this place. */
  const holds = new Map<object, (() => void) | undefined>();
  const kept = new Map<unknown, unknown>();

  const letGo = (held: object) => {
    holds.get(held)?.();
    holds.delete(held);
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
      // The work itself is at its end: it no longer holds what has to close with this.
      for (const held of holds.keys()) letGo(held);
      if (!status.leave) return around?.close(then);
      isClosing = true;
      try {
        status.leave();
      } finally {
        isClosing = false;
      }
      isClosed = Boolean(window);
      passOn();
      // A press may hand over its event.
      if (!(then instanceof Function)) return;
      if (window) around?.runWhenInFront(then);
      else attempt(then);
    },
    blockClosing: () => {
      const held = {};
      holds.set(held, around?.blockClosing());
      return () => letGo(held);
    },
    get page() {
      return (window && around?.page) || visit;
    },
    getOrCreate: <Thing>(name: unknown, begin: () => Thing) => {
      if (!kept.has(name)) kept.set(name, begin());
      return kept.get(name) as Thing;
    },
  };

  /** One step after the other: the first may lead elsewhere, and the others wait on. */
  const proceed = () => {
    if (timer !== undefined || waiting.length === 0 || !visit.isInFront()) return;
    timer = setTimeout(() => {
      timer = undefined;
      const act = visit.isInFront() ? waiting.shift() : undefined;
      if (act) attempt(act);
      proceed();
    });
  };

  const place = {
    visit,
    /** They wish to close it: `false` while something holds it. */
    requestClose: (event?: unknown) => {
      if (holds.size > 0) return false;
      if (isClosing && window) isClosed = true;
      return (status.leave ?? (() => around?.close()))(event) !== false;
    },
    update: (place: OwnerStatus) => {
      status = place;
    },
    proceed,
    end: () => {
      passOn();
      ending.abort();
    },
    /** It is drawn no longer: a window that lies in another is taken away with it while another page covers both. */
    handleUnmount: () => {
      const isIn = window && around && around.page !== around;
      if (!isIn || signal.aborted || around.signal.aborted || around.isInFront()) return place.end();
      status = { ...status, isInFront: false };
      around.signal.addEventListener('abort', place.end);
      pausedVisits(around, window).push(place);
    },
  };
  return place;
};
