import { toIsoDay } from '@/base/time/days';

/** The times of day that can be requested for an appointment, and the time that is sent for each. */
export const RESERVATION_SLOT_TIMES = { morning: '8:00', noon: '11:00', afternoon: '13:00', evening: '15:00' } as const;

export type ReservationTimeSlot = keyof typeof RESERVATION_SLOT_TIMES;

const SLOTS = Object.keys(RESERVATION_SLOT_TIMES) as ReservationTimeSlot[];

export const slotOf = (date: Date): ReservationTimeSlot =>
  SLOTS.findLast((slot) => date.getHours() >= Number.parseInt(RESERVATION_SLOT_TIMES[slot], 10)) ?? 'morning';

/** For today only the slots that aren't over yet. */
export const slotsOn = (day: string, now: Date): ReservationTimeSlot[] =>
  day === toIsoDay(now) ? SLOTS.slice(SLOTS.indexOf(slotOf(now))) : SLOTS;
