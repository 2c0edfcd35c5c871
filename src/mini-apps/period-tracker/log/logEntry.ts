import { writeDay } from '@/base/time/days';
import type { NewEntry } from '../state/usePeriodTracker';

export const LOG_TYPES = ['period', 'sex', 'mood', 'diary'] as const;

export type LogType = (typeof LOG_TYPES)[number];

export type LogForm = {
  selectedDate: Date;
  selectedType?: LogType;
  comments: string;
  /** Of a period: its first day, or one that follows. */
  isPeriodStart?: boolean;
};

/** A period has to say whether it begins: predictions go by that. */
export const isComplete = ({ selectedType, isPeriodStart }: LogForm) =>
  selectedType !== undefined && (selectedType !== 'period' || isPeriodStart !== undefined);

export const toEntry = (form: LogForm, type: LogType): NewEntry => ({
  date: writeDay(form.selectedDate),
  type,
  comments: form.comments.trim() || undefined,
  isPrediction: false,
  metadata:
    type === 'period' ? { isPeriodStart: form.isPeriodStart, ...(form.isPeriodStart ? { periodDay: 1 } : {}) } : {},
});
