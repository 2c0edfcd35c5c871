import { parseISO } from 'date-fns/parseISO';
import type { Lookup } from '@/base/texts/lookup';
import { nearDay, showDay } from '@/base/time/days';

type Pattern = 'd MMM yyyy' | 'd MMMM yyyy';

/** "Today", "9 March 2026" */
export const nameDay = (day: string, pattern: Pattern, today: Date, i18n: Lookup) => {
  const near = nearDay(day, today);
  return near ? i18n.t(`texts.${near}`) : showDay(parseISO(day), i18n.locale, pattern);
};

export const writeTotalsTitle = (day: string, today: Date, i18n: Lookup) => {
  const near = nearDay(day, today);
  return near
    ? i18n.t(`calories.totals_${near}`)
    : i18n.t('calories.totals_of', { date: nameDay(day, 'd MMM yyyy', today, i18n) });
};
