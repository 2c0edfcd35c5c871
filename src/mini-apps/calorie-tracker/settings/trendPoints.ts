import { subDays } from 'date-fns/subDays';
import { isKnown } from '@/base/numberFormatter';
import type { Lookup } from '@/base/texts/lookup';
import { formatDay, toIsoDay } from '@/base/time/days';
import type { Amounts, NutrientKey } from '../amounts';

export const TREND_DAYS = 14;

type TrendPoint = { date: string; formattedDate: string; value: number | null };

const amountIn = (eaten: Amounts | undefined, nutrient: NutrientKey) => {
  if (!eaten) return 0;
  return isKnown(eaten[nutrient]) ? eaten[nutrient] : null;
};

/** One point per day, with today at the end. Days without meals count as 0, and `null` means that the value is unknown. */
export const trendPoints = (
  today: Date,
  totals: Record<string, Amounts | undefined> | undefined,
  nutrient: NutrientKey,
  i18n: Lookup,
): TrendPoint[] =>
  Array.from({ length: TREND_DAYS }, (_, index) => {
    const ago = TREND_DAYS - 1 - index;
    const moment = subDays(today, ago);
    const day = toIsoDay(moment);
    return {
      // The service gets the word "Today" in the app's language, not a date.
      date: ago === 0 ? i18n.t('texts.today') : day,
      formattedDate: formatDay(moment, i18n.locale, 'MMM d'),
      value: totals ? amountIn(totals[day], nutrient) : null,
    };
  });
