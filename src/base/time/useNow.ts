import { addHours } from 'date-fns/addHours';
import { startOfHour } from 'date-fns/startOfHour';
import { useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';
import { DAY } from './units';

/** Pass it to `useNow` if the content depends on the hour. */
export const nextHour = (now: Date) => startOfHour(addHours(now, 1));

const readClock = () => new Date();

/** `setTimeout` can't wait longer than 24 days: long waits are split. */
const MAX_TIMER_MS = DAY;

/**
 * The current time, for rendering: a clock that is read while rendering isn't updated. Renders again at the time that
 * `nextChange` returns, and when the app returns to the front, as timers stop meanwhile.
 */
export const useNow = (nextChange: (now: Date) => Date | undefined) => {
  const [now, setNow] = useState(readClock);
  const next = nextChange(now)?.getTime();

  useEffect(() => {
    const look = () => setNow(readClock);
    const stop = onAppStateChange((state) => state === 'active' && look());
    const isAhead = next !== undefined && next > now.getTime();
    const timer = isAhead ? setTimeout(look, Math.min(next - Date.now(), MAX_TIMER_MS)) : undefined;
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [now, next]);

  return now;
};
