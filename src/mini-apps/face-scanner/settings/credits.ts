import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseDateTime } from '@/base/time/parseDateTime';
import type { ColorToken } from '@/elements/theme';

/** The month in which new credits come, such as "Jan 2026" for credits of "2025-12". `undefined` if their month is unknown. */
export const formatNextMonth = (creditMonth = '') => {
  const month = parseDateTime(creditMonth);
  return month && format(addMonths(month, 1), 'MMM yyyy');
};

/** The part of the month's credits that is left, from 0 to 1. */
export const remainingFraction = (credits: number, maxCredits: number) =>
  maxCredits > 0 ? Math.min(1, Math.max(0, credits / maxCredits)) : 0;

export const creditColor = (share: number | undefined): ColorToken => {
  if (share === undefined) return 'faceSkinScannerBlue';
  if (share > 0.5) return 'faceSkinScannerSuccess';
  return share > 0.2 ? 'fillWarning' : 'gradientDangerStart';
};
