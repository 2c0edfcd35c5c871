import { format } from 'date-fns/format';
import { subYears } from 'date-fns/subYears';
import { getDateLocale } from '@/base/texts/dateLocale';

const today = new Date();

/** Birthdays that can be chosen: from 100 to 12 years ago, as of the app's start. */
export const EARLIEST_BIRTHDAY = subYears(today, 100);
export const LATEST_BIRTHDAY = subYears(today, 12);

/** A day as the marketplace writes it: "1990-04-23", the day of the person's own calendar. */
export const writeDay = (date: Date) => format(date, 'yyyy-MM-dd');

export const readDay = (text: string | null | undefined) => {
  const parts = /^(\d{4})-(\d{2})-(\d{2})/.exec(text ?? '');
  return parts ? new Date(Number(parts[1]), Number(parts[2]) - 1, Number(parts[3])) : undefined;
};

/** A birthday as people of that language write it: "14 Aug, 1992", "14 ส.ค. 1992". */
export const showBirthday = (date: Date, lang: string) =>
  format(date, lang === 'en' ? 'd MMM, yyyy' : 'd MMM yyyy', { locale: getDateLocale(lang) });
