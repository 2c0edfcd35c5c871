import { format } from 'date-fns/format';
import { numberFormatter } from '@/base/numberFormatter';
import { parseDateTime } from '@/base/time/parseDateTime';

export const formatAsIs = numberFormatter(String);

/** 2.5 becomes "3", and -2.5 "-2". */
export const formatWhole = numberFormatter((value) => String(Math.round(value) || 0));

/** 3 becomes "3.0". */
export const formatOneDecimal = numberFormatter((value) => value.toFixed(1));

/** The phone's time, "14:05". */
export const formatClockTime = (iso?: string) => {
  const time = parseDateTime(iso);
  return time ? format(time, 'HH:mm') : '--:--';
};

/** The arrow shows where the wind goes; services say where it comes from. As drawn, it points to the north-east. */
export const windArrowStyle = (direction: number | undefined) =>
  direction === undefined
    ? undefined
    : { transform: [{ rotate: `${(direction + 180) % 360}deg` }, { rotate: '-45deg' }] };
