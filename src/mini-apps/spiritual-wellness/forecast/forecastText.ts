import { APP_LINK } from '@/base/config';
import type { Lookup } from '@/base/texts/lookup';
import { formatDay } from '@/base/time/days';
import type { ForecastType } from '../api/spiritualWellnessApiClient';
import { formatMonth } from '../dates';
import { formatSign, type ZodiacSign } from '../signs';

export const paragraphsOf = (forecast: string) =>
  forecast
    .split(/<\/?p>/)
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);

/** The first half of a text, without half an emoji at its end. */
const halfOf = (text: string) => text.slice(0, Math.floor(text.length / 2)).replace(/[\uD800-\uDBFF]$/, '');

type Shared = { type: ForecastType; sign: ZodiacSign; forecast: string; now: Date; i18n: Lookup };

/** The text to share: a whole daily forecast, or the beginning of a monthly one. */
export const formatSharedForecast = ({ type, sign, forecast, now, i18n }: Shared) => {
  const { name } = formatSign(sign.key, i18n);
  const words = {
    signName: name,
    signIcon: sign.icon,
    signNameUpper: name.toUpperCase(),
    link: APP_LINK,
  };
  if (type === 'daily') {
    const date = formatDay(now, i18n.locale);
    return i18n.t('spiritual_wellness.forecast.share.daily_template', {
      ...words,
      date,
      dateUpper: date.toUpperCase(),
      forecast: forecast.replace(/<\/?p>/g, '\n\n').trim(),
    });
  }
  const month = formatMonth(now, i18n.locale);
  const [firstParagraph = '', second = ''] = paragraphsOf(forecast);
  return i18n.t('spiritual_wellness.forecast.share.monthly_template', {
    ...words,
    month,
    monthUpper: month.toUpperCase(),
    firstParagraph,
    truncatedSecond: halfOf(second),
  });
};
