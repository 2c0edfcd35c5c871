import { DAY } from '@/base/time/units';

/** A day of the month grid. Months count from 1. */
export type DayRecord = { dateString: string; day: number; month: number; year: number; timestamp: number };

export const dayRecordAt = (timestamp: number): DayRecord => {
  const date = new Date(timestamp);
  return {
    dateString: date.toISOString().slice(0, 10),
    day: date.getUTCDate(),
    month: date.getUTCMonth() + 1,
    year: date.getUTCFullYear(),
    timestamp,
  };
};

/** The date in the phone's time zone. */
export const toDayRecord = (now: Date) => dayRecordAt(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));

/** The first day of the month that lies `steps` months after the given day's. */
export const monthAfter = ({ year, month }: DayRecord, steps: number) =>
  dayRecordAt(Date.UTC(year, month - 1 + steps, 1));

/** The month's weeks from Sunday on; days of other months are left out. */
export const weeksOf = (first: DayRecord) => {
  const next = monthAfter(first, 1).timestamp;
  const weeks: (DayRecord | undefined)[][] = [];
  let start = first.timestamp - new Date(first.timestamp).getUTCDay() * DAY;
  while (start < next) {
    weeks.push(
      Array.from({ length: 7 }, (_, index) => {
        const timestamp = start + index * DAY;
        return timestamp >= first.timestamp && timestamp < next ? dayRecordAt(timestamp) : undefined;
      }),
    );
    start += 7 * DAY;
  }
  return weeks;
};
