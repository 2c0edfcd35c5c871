import { format } from 'date-fns/format';
import { numberFormatter } from '@/base/numberFormatter';
import { parseDateTime } from '@/base/time/parseDateTime';

export const formatAsIs = numberFormatter(String);

/** 2.5 becomes "3", and -2.5 "-2". */
export const formatWhole = numberFormatter((value) => String(Math.round(value) || 0));

/** 3 becomes "3.0". */
export const formatOneDecimal = numberFormatter((value) => value.toFixed(1));

/** "14:05", in the phone's time zone. */
export const formatClockTime = (iso?: string) => {
  const time = parseDateTime(iso);
  return time ? format(time, 'HH:mm') : '--:--';
};

/** Turns the arrow to where the wind blows. `direction` is where it comes from, in degrees. The icon itself points north-east. */
export const windArrowStyle = (direction: number | undefined) =>
  direction === undefined
    ? undefined
    : { transform: [{ rotate: `${(direction + 180) % 360}deg` }, { rotate: '-45deg' }] };
