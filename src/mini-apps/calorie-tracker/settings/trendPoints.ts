import { subDays } from 'date-fns/subDays';
import type { Lookup } from '@/base/texts/lookup';
import { showDay, writeDay } from '@/base/time/days';
import type { Amounts, NutrientKey } from '../amounts';

export const TREND_DAYS = 14;

type TrendPoint = { date: string; formattedDate: string; value: number | null };

/** One point a day, today's last. A day without meals is a day with nothing eaten; `null` is not known. */
export const trendPoints = (
  today: Date,
  totals: Record<string, Amounts | undefined>,
  nutrient: NutrientKey,
  i18n: Lookup,
): TrendPoint[] =>
  Array.from({ length: TREND_DAYS }, (_, index) => {
    const ago = TREND_DAYS - 1 - index;
    const moment = subDays(today, ago);
    const day = writeDay(moment);
    const eaten = totals[day];
    return {
      date: ago === 0 ? i18n.t('texts.today') : day,
      formattedDate: showDay(moment, i18n.locale, 'MMM d'),
      value: eaten ? (eaten[nutrient] ?? null) : 0,
    };
  });
