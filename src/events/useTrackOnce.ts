import { useEffect, useRef } from 'react';
import type { Emitter } from './emitter';

/**
 * Runs each emitter once in the life of the component, as soon as the input gives it something to send. Emitters must be
 * constants: one that is created while rendering would send again each time.
 */
export const useTrackOnce = <Input>(input: Input, ...emitters: Emitter<Input>[]) => {
  const sent = useRef(new Set<Emitter<Input>>());
  useEffect(() => {
    for (const emit of emitters) if (!sent.current.has(emit) && emit(input)) sent.current.add(emit);
  });
};
