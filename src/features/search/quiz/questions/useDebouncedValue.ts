import { useEffect, useState } from 'react';

/** A value that has stayed the same for a while, as a text that nobody is typing any more. */
export const useDebouncedValue = <Value>(value: Value, milliseconds: number) => {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return settled;
};
