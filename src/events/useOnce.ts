import { useEffect, useRef } from 'react';
import type { Emitter } from './emitter';

/** Sends once in the life of the screen that calls it, as soon as the input gives something to send. */
export const useOnce = <Input>(emit: Emitter<Input>, input: Input) => {
  const isSent = useRef(false);
  useEffect(() => {
    if (!isSent.current) isSent.current = Boolean(emit(input));
  }, [emit, input]);
};
