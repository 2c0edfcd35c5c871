import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { readClinicTime } from '@/api/orders/readDate';
import { type ReservationTimeSlot, SLOT_TIMES, slotsOn } from '@/api/orders/slots';
import { writeDay } from '@/base/time/days';

/**
 * Two days that would do, "yyyy-MM-dd", each with a part of the day. A day that isn't chosen yet is the empty text. Days and
 * `now` are the clinic's: see `atClinic`.
 */
export type Wishes = {
  start_date: string;
  start_date_time: ReservationTimeSlot;
  end_date: string;
  end_date_time: ReservationTimeSlot;
};

export const noWishes = (slot: ReservationTimeSlot): Wishes => ({
  start_date: '',
  start_date_time: slot,
  end_date: '',
  end_date_time: slot,
});

/** The slot that was chosen before the day may be over on it. */
const slotOn = (day: string, slot: ReservationTimeSlot, now: Date) => {
  const offered = slotsOn(day, now);
  return offered.includes(slot) ? slot : (offered[0] ?? slot);
};

/** What a press on a day of the calendar makes of the wishes; nothing when two other days are chosen. */
export const pressDay = (wishes: Wishes, day: string, now: Date): Wishes | undefined => {
  const { start_date, start_date_time, end_date, end_date_time } = wishes;
  if (day === start_date) return { ...wishes, start_date: '' };
  if (day === end_date) return { ...wishes, end_date: '' };
  if (!start_date) return { ...wishes, start_date: day, start_date_time: slotOn(day, start_date_time, now) };
  if (!end_date) return { ...wishes, end_date: day, end_date_time: slotOn(day, end_date_time, now) };
  return undefined;
};

/** Forms stay open: what could be wished for in the morning may be over by the time it is sent. */
export const isOver = (day: string, slot: ReservationTimeSlot, now: Date) => {
  const today = writeDay(now);
  return day < today || (day === today && !slotsOn(day, now).includes(slot));
};

/** Until then a clinic can still take somebody the same day. */
const CLOSES = 18 * 60 * 60 * 1000;

/** The first day for visits that clinics take without notice. */
export const firstSameDay = (now: Date) =>
  writeDay(now.getTime() - startOfDay(now).getTime() > CLOSES ? addDays(now, 1) : now);

/** The first day for all others: tomorrow, unless the provider wants more time. */
export const firstDayAfter = (minBookDate: string | undefined, now: Date) => {
  const tomorrow = writeDay(addDays(now, 1));
  const wanted = readClinicTime(minBookDate);
  return wanted && writeDay(wanted) > tomorrow ? writeDay(wanted) : tomorrow;
};

/** As the marketplace takes it: "2025-03-14 8:00". */
export const toSend = ({ start_date, start_date_time, end_date, end_date_time }: Wishes) => ({
  primary_date: `${start_date} ${SLOT_TIMES[start_date_time]}`,
  secondary_date: `${end_date} ${SLOT_TIMES[end_date_time]}`,
});
