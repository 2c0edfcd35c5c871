import { format } from 'date-fns/format';
import { readMoment } from '@/base/time/readMoment';
import { written } from '@/base/written';

export const asIs = written(String);

/** 2.5 becomes "3", and -2.5 "-2". */
export const whole = written((value) => String(Math.round(value) || 0));

/** 3 becomes "3.0". */
export const oneDecimal = written((value) => value.toFixed(1));

/** The phone's time, "14:05". */
export const clockTime = (iso?: string) => {
  const time = readMoment(iso);
  return time ? format(time, 'HH:mm') : '--:--';
};

/** The arrow shows where the wind goes; services say where it comes from. As drawn, it points to the north-east. */
export const windTurn = (direction: number | undefined) =>
  direction === undefined
    ? undefined
    : { transform: [{ rotate: `${(direction + 180) % 360}deg` }, { rotate: '-45deg' }] };
