/** A small event emitter. `add` returns a function that removes the listener. */
export const createListeners = <Event>() => {
  const listeners = new Set<(event: Event) => void>();
  return {
    add: (listener: (event: Event) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    notify: (event: Event) => {
      for (const listener of [...listeners]) listener(event);
    },
  };
};
