import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { parseClinicTime } from '@/api/orders/parseMarketplaceTime';
import { RESERVATION_SLOT_TIMES, type ReservationTimeSlot, slotsOn } from '@/api/orders/slots';
import { toIsoDay } from '@/base/time/days';
import { HOUR } from '@/base/time/units';

/** Two preferred days ("yyyy-MM-dd" or '') with a time slot each, in the clinic's time: see `toClinicTime`. */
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

/** Keeps the chosen slot, or takes the first one left if it is already over on that day. */
const slotOn = (day: string, slot: ReservationTimeSlot, now: Date) => {
  const offered = slotsOn(day, now);
  return offered.includes(slot) ? slot : (offered[0] ?? slot);
};

/** The dates after a press on a calendar day, or `undefined` if two other days are already chosen. */
export const toggleDay = (dates: PreferredDates, day: string, now: Date): PreferredDates | undefined => {
  const { start_date, start_date_time, end_date, end_date_time } = dates;
  if (day === start_date) return { ...dates, start_date: '' };
  if (day === end_date) return { ...dates, end_date: '' };
  if (!start_date) return { ...dates, start_date: day, start_date_time: slotOn(day, start_date_time, now) };
  if (!end_date) return { ...dates, end_date: day, end_date_time: slotOn(day, end_date_time, now) };
  return undefined;
};

/** A form may stay open for hours: by the time it is sent, a slot may be over. */
export const isSlotOver = (day: string, slot: ReservationTimeSlot, now: Date) => {
  const today = toIsoDay(now);
  return day < today || (day === today && !slotsOn(day, now).includes(slot));
};

/** Clinics accept bookings for the same day until this time, counted from midnight. */
const SAME_DAY_CUTOFF_MS = 18 * HOUR;

/** The first day offered where clinics accept same-day bookings. */
export const firstSameDayBooking = (now: Date) =>
  toIsoDay(now.getTime() - startOfDay(now).getTime() > SAME_DAY_CUTOFF_MS ? addDays(now, 1) : now);

/** The first day offered everywhere else: tomorrow, or later if the provider needs more notice. */
export const firstAdvanceBooking = (minBookDate: string | undefined, now: Date) => {
  const tomorrow = toIsoDay(addDays(now, 1));
  const wanted = parseClinicTime(minBookDate);
  return wanted && toIsoDay(wanted) > tomorrow ? toIsoDay(wanted) : tomorrow;
};

/** The dates in the marketplace's format: "2025-03-14 8:00". */
export const toAppointmentRequest = ({ start_date, start_date_time, end_date, end_date_time }: PreferredDates) => ({
  primary_date: `${start_date} ${RESERVATION_SLOT_TIMES[start_date_time]}`,
  secondary_date: `${end_date} ${RESERVATION_SLOT_TIMES[end_date_time]}`,
});
