import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { subDays } from 'date-fns/subDays';
import { getDateLocale } from '@/base/texts/dateLocale';
import type { Lookup } from '@/base/texts/lookup';

/** A day by the phone's calendar: "2026-03-09". */
export const dayKey = (moment: Date) => format(moment, 'yyyy-MM-dd');

/** What people call the days nearest to them. */
const nearDay = (day: string, now: Date) => {
  if (day === dayKey(now)) return 'today';
  return day === dayKey(subDays(now, 1)) ? 'yesterday' : undefined;
};

type Style = 'd MMM yyyy' | 'd MMMM yyyy';

export const writeDay = (day: string, style: Style, i18n: Lookup, now = new Date()) => {
  const near = nearDay(day, now);
  return near ? i18n.t(`calories.${near}`) : format(parseISO(day), style, { locale: getDateLocale(i18n.locale) });
};

export const writeTotalsTitle = (day: string, i18n: Lookup, now = new Date()) => {
  const near = nearDay(day, now);
  return near
    ? i18n.t(`calories.totals_${near}`)
    : i18n.t('calories.totals_of', { date: writeDay(day, 'd MMM yyyy', i18n, now) });
};
