import { DAY } from '@/base/time/units';

/** Formats a number of milliseconds as whole days, or as a clock with all its hours: "49:05:00". */
export const remainingTime = (left: number) => {
  const seconds = Math.floor(left / 1000);
  const parts = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
  return {
    isOver: left <= 0,
    days: Math.floor(left / DAY),
    clock: () => parts.map((part) => String(part).padStart(2, '0')).join(':'),
  };
};
