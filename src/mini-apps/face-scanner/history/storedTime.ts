import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Lookup } from '@/base/texts/lookup';
import { formatDay, toIsoDay, toRelativeDay } from '@/base/time/days';
import { parseDateTime } from '@/base/time/parseDateTime';
import type { StoredTime } from '../api/types';

/** `undefined` if the value is missing or invalid. */
const parseTimestamp = (createdAt: StoredTime) => {
  if (!createdAt) return undefined;
  if (typeof createdAt === 'string') return parseDateTime(createdAt);
  const time = new Date(createdAt._seconds * 1000);
  return isValid(time) ? time : undefined;
};

const formatDate = (time: Date, lang: string, month: 'MMM' | 'MMMM') =>
  formatDay(time, lang, lang === 'en' ? `${month} d, yyyy` : `d ${month} yyyy`);

/** "Today • 3:07 PM" */
export const formatShortDate = (createdAt: StoredTime, today: Date, i18n: Lookup) => {
  const time = parseTimestamp(createdAt);
  if (!time) return '';
  const near = toRelativeDay(toIsoDay(time), today);
  return `${near ? i18n.t(`texts.${near}`) : formatDate(time, i18n.locale, 'MMM')} • ${format(time, 'h:mm a')}`;
};

export const formatLongDate = (createdAt: StoredTime, lang: string) => {
  const time = parseTimestamp(createdAt);
  return time && `${formatDate(time, lang, 'MMMM')} • ${format(time, 'h:mm a')}`;
};
