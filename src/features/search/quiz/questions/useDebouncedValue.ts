import { useEffect, useState } from 'react';

/** The last value that has stayed the same for the given time. */
export const useDebouncedValue = <Value>(value: Value, milliseconds: number) => {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return settled;
};
