import type { ColorToken } from '@/elements/theme';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The month in which new credits come, such as "Jan 2026" for credits of "2025-12". `undefined` if their month is unknown. */
export const formatNextMonth = (creditMonth = '') => {
  const [, year, month] = /^(\d{4})-(0[1-9]|1[0-2])$/.exec(creditMonth) ?? [];
  if (!year || !month) return undefined;
  const next = Number(month) % 12;
  return `${MONTHS[next]} ${next === 0 ? Number(year) + 1 : year}`;
};

/** The part of the month's credits that is left, from 0 to 1. */
export const remainingFraction = (credits: number, maxCredits: number) =>
  maxCredits > 0 ? Math.min(1, Math.max(0, credits / maxCredits)) : 0;

export const creditColor = (share: number | undefined): ColorToken => {
  if (share === undefined) return 'faceSkinScannerBlue';
  if (share > 0.5) return 'faceSkinScannerSuccess';
  return share > 0.2 ? 'fillWarning' : 'gradientDangerStart';
};
