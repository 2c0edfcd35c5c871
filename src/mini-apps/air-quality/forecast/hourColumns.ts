import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { parseDateTime } from '@/base/time/parseDateTime';
import type { ForecastHour } from '../api/airQualityApiClient';

export type HourColumn = {
  hour: ForecastHour;
  isNow: boolean;
  /** "15:00" */
  time: string;
  /** "Thu", if this hour is the first of a new day. In English for all languages, unlike in the daily forecast. */
  newDay?: string;
};

const MAX_HOURS = 48;

/** The current hour, if it was measured, followed by the forecast in the service's order. */
export const hourColumns = (hours: ForecastHour[], now: ForecastHour): HourColumn[] => {
  const hasNow = now.aqi !== undefined;
  const all = [...(hasNow ? [now] : []), ...hours].slice(0, MAX_HOURS);
  const times = all.map(({ time = now.time }) => parseDateTime(time));
  return all.map((hour, index) => {
    const [before, time] = [times[index - 1], times[index]];
    return {
      hour,
      isNow: hasNow && index === 0,
      time: time ? format(time, 'HH:00') : '--:--',
      ...(before && time && !isSameDay(before, time) && { newDay: format(time, 'EEE') }),
    };
  });
};
