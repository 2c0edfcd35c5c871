import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { parseClinicTime } from '@/api/orders/parseMarketplaceTime';
import { RESERVATION_SLOT_TIMES, type ReservationTimeSlot, slotsOn } from '@/api/orders/slots';
import { toIsoDay } from '@/base/time/days';

/**
 * Two days that would do, "yyyy-MM-dd", each with a part of the day. A day that isn't chosen yet is the empty text. Days and
 * `now` are the clinic's: see `atClinic`.
 */
export type PreferredDates = {
  start_date: string;
  start_date_time: ReservationTimeSlot;
  end_date: string;
  end_date_time: ReservationTimeSlot;
};

export const noPreferredDates = (slot: ReservationTimeSlot): PreferredDates => ({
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
export const toggleDay = (dates: PreferredDates, day: string, now: Date): PreferredDates | undefined => {
  const { start_date, start_date_time, end_date, end_date_time } = dates;
  if (day === start_date) return { ...dates, start_date: '' };
  if (day === end_date) return { ...dates, end_date: '' };
  if (!start_date) return { ...dates, start_date: day, start_date_time: slotOn(day, start_date_time, now) };
  if (!end_date) return { ...dates, end_date: day, end_date_time: slotOn(day, end_date_time, now) };
  return undefined;
};

/** Forms stay open: what could be wished for in the morning may be over by the time it is sent. */
export const isSlotOver = (day: string, slot: ReservationTimeSlot, now: Date) => {
  const today = toIsoDay(now);
  return day < today || (day === today && !slotsOn(day, now).includes(slot));
};

/** Until then a clinic can still take somebody the same day. */
const SAME_DAY_CUTOFF_MS = 18 * 60 * 60 * 1000;

/** The first day for visits that clinics take without notice. */
export const firstSameDayBooking = (now: Date) =>
  toIsoDay(now.getTime() - startOfDay(now).getTime() > SAME_DAY_CUTOFF_MS ? addDays(now, 1) : now);

/** The first day for all others: tomorrow, unless the provider wants more time. */
export const firstAdvanceBooking = (minBookDate: string | undefined, now: Date) => {
  const tomorrow = toIsoDay(addDays(now, 1));
  const wanted = parseClinicTime(minBookDate);
  return wanted && toIsoDay(wanted) > tomorrow ? toIsoDay(wanted) : tomorrow;
};

/** As the marketplace takes it: "2025-03-14 8:00". */
export const toAppointmentRequest = ({ start_date, start_date_time, end_date, end_date_time }: PreferredDates) => ({
  primary_date: `${start_date} ${RESERVATION_SLOT_TIMES[start_date_time]}`,
  secondary_date: `${end_date} ${RESERVATION_SLOT_TIMES[end_date_time]}`,
});
