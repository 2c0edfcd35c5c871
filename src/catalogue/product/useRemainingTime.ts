import { useEffect, useState } from 'react';
import { remainingTime } from './remainingTime';

/** Ticks once a second until the moment has come. */
export const useRemainingTime = (end: string | number | null | undefined) => {
  const [now, setNow] = useState(Date.now);
  const left = end ? remainingTime(end, now) : undefined;
  const isRunning = left !== undefined && !left.isOver;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return left;
};
