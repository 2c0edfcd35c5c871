import { useNow } from '@/base/time/useNow';
import { momentOf, remainingTime } from './remainingTime';

/** Ticks with the seconds that are left, until the moment has come. */
export const useRemainingTime = (end: string | number | undefined) => {
  const now = useNow((last) => {
    const left = end ? momentOf(end) - last.getTime() : 0;
    return left > 0 ? new Date(last.getTime() + (left % 1000) + 1) : undefined;
  });
  return end ? remainingTime(end, now.getTime()) : undefined;
};
