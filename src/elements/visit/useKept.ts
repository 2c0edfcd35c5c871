import { type Dispatch, type SetStateAction, useSyncExternalStore } from 'react';
import { useVisit } from './Place';

const createCell = <Value>(first: Value | (() => Value)) => {
  let value = first instanceof Function ? first() : first;
  const listeners = new Set<() => void>();
  return {
    read: () => value,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    set: (next: SetStateAction<Value>) => {
      value = next instanceof Function ? next(value) : next;
      for (const listener of listeners) listener();
    },
  };
};

type Kept<Value> = [Value, Dispatch<SetStateAction<Value>>];

type UseKept = {
  <Value>(name: string, first: Value | (() => Value)): Kept<Value>;
  <Value>(name: string): Kept<Value | undefined>;
};

/**
 * `useState` for what stands in a window: it lasts as long as the visit, also while another page lies over the window and
 * its content is taken away. Whoever asks for the same name during one visit gets the same value.
 */
export const useKept: UseKept = <Value>(name: string, first?: Value | (() => Value)) => {
  const { read, subscribe, set } = useVisit().keep(name, () => createCell(first));
  return [useSyncExternalStore(subscribe, read, read), set];
};
