import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Lookup } from '@/base/texts/lookup';
import { toIsoDay, toRelativeDay } from '@/base/time/days';
import { parseDateTime } from '@/base/time/parseDateTime';
import type { StoredTime } from '../api/types';

/** `undefined` if the value is missing or invalid. */
const parseTimestamp = (createdAt: StoredTime) => {
  if (!createdAt) return undefined;
  if (typeof createdAt === 'string') return parseDateTime(createdAt);
  const time = new Date(createdAt._seconds * 1000);
  return isValid(time) ? time : undefined;
};

/** "Today • 3:07 PM". The names of months are in English for all languages. */
export const formatShortDate = (createdAt: StoredTime, today: Date, i18n: Lookup) => {
  const time = parseTimestamp(createdAt);
  if (!time) return '';
  const near = toRelativeDay(toIsoDay(time), today);
  return `${near ? i18n.t(`texts.${near}`) : format(time, 'MMM d, yyyy')} • ${format(time, 'h:mm a')}`;
};

export const formatLongDate = (createdAt: StoredTime) => {
  const time = parseTimestamp(createdAt);
  return time && format(time, 'MMMM d, yyyy • h:mm a');
};
