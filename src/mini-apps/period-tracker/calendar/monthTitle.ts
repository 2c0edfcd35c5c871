import type { Lookup } from '@/base/texts/lookup';
import type { DayRecord } from '@/elements/calendar/month';

const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

/** "March 2026", with the Gregorian year in every language. */
export const monthTitle = ({ month, year }: DayRecord, i18n: Lookup) =>
  `${i18n.t(`period_tracker.months.${MONTHS[month - 1] ?? 'january'}`)} ${year}`;
