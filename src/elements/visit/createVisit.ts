import { CalledOff } from '@/platform/errorReports/reportError';

/**
 * One stay of a person at a place: on a page, or at one opening of a window. What they began there ends with it, or
 * reaches them through it. Take it while the work begins: after a wait they may be at the next one.
 */
export type Visit = {
  /** Ends with the visit. Requests that nobody waits for any more take it. */
  signal: AbortSignal;
  /** Ends the work here if they have gone: stands before each step that costs, reveals or changes something. */
  check: () => void;
  /** Tells them or moves on: as soon as the place is in front again, and not at all once they have gone. */
  goOn: (act: () => void) => void;
  /** For what they only meant at that moment. */
  isInFront: () => boolean;
  /** Closes this page or this very opening, and no later one. */
  close: () => void;
  /** Until the call that it returns, they can't close the window nor what it lies over: what they wrote is being saved. */
  hold: () => () => void;
};

/** Closes the place; `false` when that has to wait. */
export type Leave = (event?: unknown) => unknown;

/** The place keeps its visit up to date. `around` is the visit that ends this one with it. */
export const createVisit = (around?: Visit) => {
  const ending = new AbortController();
  const { signal } = ending;
  let isInFront = true;
  let leave: Leave = () => {};
  let waiting: (() => void)[] = [];
  /** Each with what it holds around this place. */
  const holds = new Map<object, (() => void) | undefined>();

  const letGo = (held: object) => {
    holds.get(held)?.();
    holds.delete(held);
  };

  const visit: Visit = {
    signal,
    check: () => {
      if (signal.aborted) throw new CalledOff();
    },
    goOn: (act) => {
      if (signal.aborted) return;
      if (isInFront) act();
      else waiting.push(act);
    },
    isInFront: () => isInFront && !signal.aborted,
    close: () => {
      if (signal.aborted) return;
      // The work itself is at its end: it no longer holds what has to close with this.
      for (const held of holds.keys()) letGo(held);
      leave();
    },
    hold: () => {
      const held = {};
      holds.set(held, around?.hold());
      return () => letGo(held);
    },
  };

  return {
    visit,
    /** They wish to close it: `false` while something holds it. */
    requestClose: (event?: unknown) => holds.size === 0 && leave(event) !== false,
    update: (place: { isInFront: boolean; leave: Leave }) => {
      ({ isInFront, leave } = place);
      // The first may lead elsewhere: the others wait on.
      while (isInFront && !signal.aborted && waiting.length > 0) waiting.shift()?.();
    },
    end: () => {
      waiting = [];
      ending.abort();
    },
  };
};
