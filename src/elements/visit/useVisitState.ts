import { type Dispatch, type SetStateAction, useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners/createListeners';
import { useVisit } from './VisitProvider';

const createCell = <Value>(first: Value | (() => Value)) => {
  let value = first instanceof Function ? first() : first;
  const changes = createListeners<void>();
  return {
    read: () => value,
    subscribe: changes.add,
    set: (next: SetStateAction<Value>) => {
      value = next instanceof Function ? next(value) : next;
      changes.notify();
    },
  };
};

type VisitState<Value> = [Value, Dispatch<SetStateAction<Value>>];

type UseVisitState = {
  <Value>(name: string, first: Value | (() => Value), lasts?: 'page'): VisitState<Value>;
  <Value>(name: string): VisitState<Value | undefined>;
};

/**
 * `useState` for components in a window. They are unmounted while another page covers the window, but this state is kept until
 * the visit ends. Components that use the same name in one visit share the value. With 'page' it is even kept after the
 * window was closed, until the user leaves the page.
 */
export const useVisitState: UseVisitState = <Value>(name: string, first?: Value | (() => Value), lasts?: 'page') => {
  const visit = useVisit();
  const { read, subscribe, set } = (lasts ? visit.page : visit).getOrCreate(name, () => createCell(first));
  return [useSyncExternalStore(subscribe, read, read), set];
};
