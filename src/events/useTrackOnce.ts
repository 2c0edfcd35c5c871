import { useEffect, useRef } from 'react';
import type { Emitter } from './emitter';

/** Each of them sends once in the life of the screen that calls it, as soon as the input gives it something to send. */
export const useTrackOnce = <Input>(input: Input, ...emitters: Emitter<Input>[]) => {
  const sent = useRef(new Set<Emitter<Input>>());
  useEffect(() => {
    for (const emit of emitters) if (!sent.current.has(emit) && emit(input)) sent.current.add(emit);
  });
};
