import type { DayRecord } from '@/elements/calendar/month';
import { moderateScale } from '@/elements/scaling';

/** The heights of a month's title with the weekdays below it, and of each week. */
export const MONTH_HEAD_HEIGHT = moderateScale(100);
export const WEEK_HEIGHT = moderateScale(66);

const ABOVE = moderateScale(120);
const BELOW = moderateScale(100);

/** Roughly where the middle month begins, in case its position isn't known. */
const FALLBACK_OFFSET = moderateScale(400);

/** The scroll offset that brings today's week into view. `monthTop` is the position of its month. */
export const weekScrollOffset = (today: DayRecord, monthTop: number | undefined, windowHeight: number) => {
  if (monthTop === undefined) return FALLBACK_OFFSET;
  const firstWeekday = new Date(Date.UTC(today.year, today.month - 1, 1)).getUTCDay();
  const week = Math.floor((firstWeekday + today.day - 1) / 7);
  const anchor = ABOVE + (windowHeight - ABOVE - BELOW) * 0.3;
  return Math.max(0, monthTop + MONTH_HEAD_HEIGHT + week * WEEK_HEIGHT - anchor);
};
