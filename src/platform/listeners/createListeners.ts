/** Those who wait for something, and the way to tell them. */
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
