import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { useMemo } from 'react';
import { useNow } from './useNow';

/** The day that it is, from its first moment on: the same date until midnight. People leave pages open overnight. */
export const useToday = () => {
  const start = startOfDay(useNow((now) => startOfDay(addDays(now, 1)))).getTime();
  return useMemo(() => new Date(start), [start]);
};
