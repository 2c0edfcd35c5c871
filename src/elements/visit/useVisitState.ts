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
 * `useState` for what stands in a window: it lasts as long as the visit, also while another page lies over the window and
 * its content is taken away. Whoever asks for the same name during one visit gets the same value. What outlives the window
 * itself lasts as long as the visit to its `page`.
 */
export const useVisitState: UseVisitState = <Value>(name: string, first?: Value | (() => Value), lasts?: 'page') => {
  const visit = useVisit();
  const { read, subscribe, set } = (lasts ? visit.page : visit).getOrCreate(name, () => createCell(first));
  return [useSyncExternalStore(subscribe, read, read), set];
};
