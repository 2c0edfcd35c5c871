import type { DayRecord } from '@/elements/calendar/month';
import { moderateScale } from '@/elements/scaling';

/** A month's title with the names of the weekdays, and each of its weeks. */
export const MONTH_HEAD_HEIGHT = moderateScale(100);
export const WEEK_HEIGHT = moderateScale(66);

const ABOVE = moderateScale(120);
const BELOW = moderateScale(100);

/** About where the middle month begins. */
const SOMEWHERE = moderateScale(400);

/** How far to scroll so that today's week stands in the upper third, when its month begins at `monthTop`. */
export const weekScrollOffset = (today: DayRecord, monthTop: number | undefined, windowHeight: number) => {
  if (monthTop === undefined) return SOMEWHERE;
  const firstWeekday = new Date(Date.UTC(today.year, today.month - 1, 1)).getUTCDay();
  const week = Math.floor((firstWeekday + today.day - 1) / 7);
  const anchor = ABOVE + (windowHeight - ABOVE - BELOW) * 0.3;
  return Math.max(0, monthTop + MONTH_HEAD_HEIGHT + week * WEEK_HEIGHT - anchor);
};
