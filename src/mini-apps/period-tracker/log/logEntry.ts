import { toIsoDay } from '@/base/time/days';
import type { NewEntry } from '../state/usePeriodTracker';

export const LOG_TYPES = ['period', 'sex', 'mood', 'diary'] as const;

export type LogType = (typeof LOG_TYPES)[number];

export type LogForm = {
  day: Date;
  type?: LogType;
  comments: string;
  /** Only for periods: `true` for the first day, `false` for a later one. */
  isPeriodStart?: boolean;
};

/** Returns `undefined` while the form is incomplete. A period needs `isPeriodStart`, as predictions are based on it. */
export const toEntry = ({ day, type, comments, isPeriodStart }: LogForm): NewEntry | undefined => {
  if (!type || (type === 'period' && isPeriodStart === undefined)) return undefined;
  const period = isPeriodStart ? { isPeriodStart, periodDay: 1 } : { isPeriodStart };
  return {
    date: toIsoDay(day),
    type,
    comments: comments.trim() || undefined,
    isPrediction: false,
    metadata: type === 'period' ? period : {},
  };
};
