import { readDate } from '@/api/orders/readDate';

const SECOND = 1000;
const DAY = 86_400_000;

type Remaining = { isOver: boolean; days: number; clock: () => string };

/** A phone's `Date` reads far less than a browser's. */
export const momentOf = (end: string | number) =>
  typeof end === 'number' ? end : (readDate(end)?.getTime() ?? Number.NaN);

/** What is left until a moment. An unreadable moment gives nothing. */
export const remainingTime = (end: string | number, now: number): Remaining | undefined => {
  const total = momentOf(end) - now;
  if (Number.isNaN(total)) return undefined;
  const seconds = Math.floor(total / SECOND);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return {
    isOver: total <= 0,
    days: Math.floor(total / DAY),
    clock: () => parts.map((part) => String(part).padStart(2, '0')).join(':'),
  };
};
