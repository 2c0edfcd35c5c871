import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import { useNow } from '@/base/time/useNow';
import { remainingTime } from './remainingTime';

/** Ticks with the seconds that are left until a moment, a text or milliseconds, has come. Nothing for what is none. */
export const useRemainingTime = (end: string | number | undefined) => {
  const moment = typeof end === 'string' ? parseMarketplaceTime(end)?.getTime() : end;
  const now = useNow((last) => {
    const left = moment ? moment - last.getTime() : 0;
    return left > 0 ? new Date(last.getTime() + (left % 1000) + 1) : undefined;
  });
  return moment ? remainingTime(moment - now.getTime()) : undefined;
};
