import { format } from 'date-fns/format';
import { isToday } from 'date-fns/isToday';
import { isValid } from 'date-fns/isValid';
import { isYesterday } from 'date-fns/isYesterday';
import { parseISO } from 'date-fns/parseISO';
import type { Lookup } from '@/base/texts/lookup';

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
export const formatDate = (createdAt: unknown, i18n: Lookup) => {
  const time = parseTimestamp(createdAt);
  if (!time) return '';
  const hour = format(time, 'h:mm a');
  if (isToday(time)) return `${i18n.t('texts.today')} • ${hour}`;
  if (isYesterday(time)) return `${i18n.t('texts.yesterday')} • ${hour}`;
  return `${format(time, 'MMM d, yyyy')} • ${hour}`;
};

export const formatLongDate = (createdAt: unknown) => {
  const time = parseTimestamp(createdAt);
  return time && format(time, 'MMMM d, yyyy • h:mm a');
};
