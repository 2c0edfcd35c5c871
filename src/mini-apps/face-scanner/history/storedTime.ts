import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { Lookup } from '@/base/texts/lookup';
import { nearDay, writeDay } from '@/base/time/days';

const readTime = (createdAt: unknown) => {
  if (typeof createdAt === 'string') return parseISO(createdAt);
  if (!createdAt || typeof createdAt !== 'object' || !('_seconds' in createdAt)) return undefined;
  return new Date(Number(createdAt._seconds) * 1000);
};

/** When something was stored: a text, or the database's own record. Nothing when it makes no sense. */
export const parseTimestamp = (createdAt: unknown) => {
  const time = readTime(createdAt);
  return time && isValid(time) ? time : undefined;
};

/** "Today • 3:07 PM". Months are English in every language. */
export const formatShortDate = (createdAt: unknown, today: Date, i18n: Lookup) => {
  const time = parseTimestamp(createdAt);
  if (!time) return '';
  const near = nearDay(writeDay(time), today);
  return `${near ? i18n.t(`texts.${near}`) : format(time, 'MMM d, yyyy')} • ${format(time, 'h:mm a')}`;
};

export const formatLongDate = (createdAt: unknown) => {
  const time = parseTimestamp(createdAt);
  return time && format(time, 'MMMM d, yyyy • h:mm a');
};
