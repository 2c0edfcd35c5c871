import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';
import { getDateLocale } from '@/base/texts/dateLocale';
import type { Lookup } from '@/base/texts/lookup';
import type { Amounts, NutrientKey } from '../amounts';
import { dayKey } from '../days';

export const TREND_DAYS = 14;

export type TrendPoint = { date: string; formattedDate: string; value: number | null };

/** One point a day, today's last. A day without meals is a day with nothing eaten; `null` is not known. */
export const trendPoints = (
  now: Date,
  totals: Record<string, Amounts | undefined>,
  nutrient: NutrientKey,
  i18n: Lookup,
): TrendPoint[] =>
  Array.from({ length: TREND_DAYS }, (_, index) => {
    const ago = TREND_DAYS - 1 - index;
    const moment = subDays(now, ago);
    const day = dayKey(moment);
    const eaten = totals[day];
    return {
      date: ago === 0 ? i18n.t('calories.today') : day,
      formattedDate: format(moment, 'MMM d', { locale: getDateLocale(i18n.locale) }),
      value: eaten ? (eaten[nutrient] ?? null) : 0,
    };
  });
