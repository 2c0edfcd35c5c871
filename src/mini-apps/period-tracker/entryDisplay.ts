import { addDays } from 'date-fns/addDays';
import type { Lookup } from '@/base/texts/lookup';
import { formatDay, toIsoDay, toRelativeDay } from '@/base/time/days';
import { parseDateTime } from '@/base/time/parseDateTime';
import { colors } from '@/elements/theme';
import type { PeriodEntry, PeriodEntryType } from './api/endpoints';

/** Functions to show entries and days. They never throw: invalid values are shown as they are, or left out. */

const ICONS = new Map(
  Object.entries({
    period: '🩸',
    sex: '🍆',
    mood: '🌧️',
    diary: '✏️',
    ovulation: '🥚',
    fertile: '💦',
    pms: '😣',
    discharge_analysis: '💧',
  } satisfies Record<PeriodEntryType, string>),
);

export const getEntryIcon = (type: string) => ICONS.get(type) ?? '📝';

export const getEntryTypeName = (type: string, i18n: Lookup) => i18n.find(`period_tracker.entry_types.${type}`) ?? type;

/** The full date, even for today: "Wednesday, January 15, 2025". */
export const getLongDate = (day: string, language: string) => {
  const date = parseDateTime(day);
  const pattern = language === 'th' ? "EEEE'ที่' d MMMM y" : 'EEEE, MMMM d, y';
  return date ? formatDay(date, language, pattern) : day;
};

/** "Yesterday", "Today" or "Tomorrow". Other days as in `getLongDate`. */
export const getDisplayDate = (day: string, today: Date, i18n: Lookup, language: string) => {
  const near = toRelativeDay(day, today);
  if (near) return i18n.t(`texts.${near}`);
  return day === toIsoDay(addDays(today, 1)) ? i18n.t('period_tracker.tomorrow') : getLongDate(day, language);
};

/** When an entry was written: "9:05 AM Jan 15, 2025". */
export const formatTimestamp = ({ createdAt }: Partial<PeriodEntry>, language: string) => {
  const moment = parseDateTime(createdAt);
  return moment ? formatDay(moment, language, 'h:mm a MMM d, yyyy') : '';
};

/** The time of day at which an entry was written, even if it is about another day. Predictions have none. */
export const getTimePeriod = ({ isPrediction, createdAt }: Partial<PeriodEntry>) => {
  const hour = isPrediction ? undefined : parseDateTime(createdAt)?.getHours();
  if (hour === undefined) return undefined;
  return hour < 12 ? 'morning' : hour < 18 ? 'afternoon' : 'evening';
};

const RISK_COLORS = new Map([
  ['low', colors.riskLevelLow],
  ['moderate', colors.riskLevelModerate],
  ['high', colors.riskLevelHigh],
]);

export const getRiskLevelColor = (riskLevel: string) =>
  RISK_COLORS.get(riskLevel.toLowerCase()) ?? colors.textSecondary;
