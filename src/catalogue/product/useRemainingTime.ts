import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import { useNow } from '@/base/time/useNow';
import { remainingTime } from './remainingTime';

/** The time left until `end`, updated every second. Takes a date of the marketplace or a timestamp in milliseconds. */
export const useRemainingTime = (end: string | number | undefined) => {
  const moment = typeof end === 'string' ? parseMarketplaceTime(end)?.getTime() : end;
  const now = useNow((last) => {
    const left = moment ? moment - last.getTime() : 0;
    return left > 0 ? new Date(last.getTime() + (left % 1000) + 1) : undefined;
  });
  return moment ? remainingTime(moment - now.getTime()) : undefined;
};
