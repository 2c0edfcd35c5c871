import { parseISO } from 'date-fns/parseISO';
import type { Lookup } from '@/base/texts/lookup';
import { formatDay, toRelativeDay } from '@/base/time/days';

type Pattern = 'd MMM yyyy' | 'd MMMM yyyy';

/** "Today", "9 March 2026" */
export const formatDayName = (day: string, pattern: Pattern, today: Date, i18n: Lookup) => {
  const near = toRelativeDay(day, today);
  return near ? i18n.t(`texts.${near}`) : formatDay(parseISO(day), i18n.locale, pattern);
};

export const formatTotalsTitle = (day: string, today: Date, i18n: Lookup) => {
  const near = toRelativeDay(day, today);
  return near
    ? i18n.t(`calories.totals_${near}`)
    : i18n.t('calories.totals_of', { date: formatDayName(day, 'd MMM yyyy', today, i18n) });
};
