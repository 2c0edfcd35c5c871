import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';
import { getDateLocale } from '../texts/languages';

/** A day as services and stored records have it, in the phone's time zone: "1990-04-23". */
export const toIsoDay = (date: Date) => format(date, 'yyyy-MM-dd');

export const parseIsoDay = (text: string | null | undefined) => {
  const parts = /^(\d{4})-(\d{2})-(\d{2})/.exec(text ?? '');
  return parts ? new Date(Number(parts[1]), Number(parts[2]) - 1, Number(parts[3])) : undefined;
};

/** The day in UTC, which may differ from the phone's. */
export const toUtcDay = (now: Date) => now.toISOString().slice(0, 10);

export const toRelativeDay = (day: string, today: Date) => {
  if (day === toIsoDay(today)) return 'today';
  return day === toIsoDay(subDays(today, 1)) ? 'yesterday' : undefined;
};

/** A day for people to read: "6 June 1990". */
export const formatDay = (date: Date, lang: string, pattern = 'd MMMM yyyy') =>
  format(date, pattern, { locale: getDateLocale(lang) });

/** A birthday, the same in every language: "14 Aug, 1992". */
export const formatBirthday = (date: Date) => formatDay(date, 'en', 'd MMM, yyyy');
