import { format } from 'date-fns/format';
import { getDateLocale } from '@/base/texts/languages';
import type { DayRecord } from '@/elements/calendar/month';

/** "March 2026", with the Gregorian year in every language. */
export const monthTitle = ({ month, year }: DayRecord, lang: string) =>
  format(new Date(year, month - 1), 'LLLL y', { locale: getDateLocale(lang) });
