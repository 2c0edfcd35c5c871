import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { useMemo } from 'react';
import { useNow } from './useNow';

/** Today at 0:00, as the same `Date` object until midnight. Renders again then, as users leave pages open overnight. */
export const useToday = () => {
  const start = startOfDay(useNow((now) => startOfDay(addDays(now, 1)))).getTime();
  return useMemo(() => new Date(start), [start]);
};
