import { useState } from 'react';
import { readDay } from '@/base/time/days';
import { isComplete, type LogForm, type LogType, toEntry } from './logEntry';

/** What a log is to say. Begins on the given day, or today. */
export const usePeriodLogForm = (defaultDate: string, today: Date) => {
  const [form, setForm] = useState<LogForm>(() => ({ selectedDate: readDay(defaultDate) ?? today, comments: '' }));
  const change = (part: Partial<LogForm>) => setForm((before) => ({ ...before, ...part }));
  return {
    ...form,
    isValid: isComplete(form),
    setSelectedDate: (selectedDate: Date) => change({ selectedDate }),
    setSelectedType: (selectedType: LogType) =>
      change(selectedType === 'period' ? { selectedType } : { selectedType, isPeriodStart: undefined }),
    setIsPeriodStart: (isPeriodStart: boolean) => change({ isPeriodStart }),
    setComments: (comments: string) => change({ comments }),
    getEntryData: (type: LogType) => toEntry(form, type),
  };
};
