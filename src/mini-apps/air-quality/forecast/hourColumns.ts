import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { ForecastHour } from '../api/airClient';

export type HourColumn = {
  hour: ForecastHour;
  isNow: boolean;
  /** "15:00" */
  time: string;
  /** "Thu", where another day begins. */
  newDay?: string;
};

const LONGEST = 48;

/** What the air is like now, if that was measured, and the hours after it in the order in which they came. */
export const hourColumns = (hours: ForecastHour[], now: ForecastHour): HourColumn[] => {
  const hasNow = now.aqi !== undefined;
  const all = [...(hasNow ? [now] : []), ...hours].slice(0, LONGEST);
  const times = all.map(({ time = now.time }) => parseISO(String(time ?? '')));
  return all.map((hour, index) => {
    const [before, time = new Date(Number.NaN)] = [times[index - 1], times[index]];
    const isReadable = isValid(time);
    const isNewDay = isReadable && before !== undefined && isValid(before) && !isSameDay(before, time);
    return {
      hour,
      isNow: hasNow && index === 0,
      time: isReadable ? format(time, 'HH:00') : '--:--',
      ...(isNewDay && { newDay: format(time, 'EEE') }),
    };
  });
};
