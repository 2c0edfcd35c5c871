import { addHours } from 'date-fns/addHours';
import { startOfHour } from 'date-fns/startOfHour';
import { useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/appState/appState';

/** For what goes by the hour. */
export const nextHour = (now: Date) => startOfHour(addHours(now, 1));

const readClock = () => new Date();

/** Timers overflow after 24 days. */
const MAX_TIMER_MS = 24 * 3_600_000;

/**
 * The time, for what is drawn: a clock that is read while drawing stands still. It turns at the moment that `nextChange`
 * names, and when the app comes back to the front, as timers rest meanwhile.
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
