import type { AppointmentStatus, ReservationStatus } from '../rules/reservationStatus';
import type { User } from './accounts';
import type { OrderItem } from './orders';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** A clinic confirms the first preferred date after this time, unless a test answers for it. */
const CLINIC_TAKES_MS = 2 * 60_000;

export type Customer = {
  first_name: string;
  last_name: string;
  birthdate: string;
  email: string;
  honorific: string;
  mobile: string;
  country_code?: string | null;
  question_answers?: Record<string, string> | null;
};

/** Clinics want a valid number, and the demo user's own isn't one. */
const CALLABLE = '0812345678';

export const customerOf = ({ firstName, lastName, birthday, gender, countryCode }: User): Customer => ({
  first_name: firstName ?? '',
  last_name: lastName ?? '',
  birthdate: birthday ?? '',
  email: `${firstName ?? 'me'}@mail.example`.toLowerCase(),
  honorific: gender === 'male' ? 'Mr.' : 'Ms.',
  mobile: CALLABLE,
  country_code: countryCode,
});

export type Appointment = {
  status: AppointmentStatus;
  branchId: number;
  /** The two dates that the user prefers. */
  primary: Date;
  secondary: Date;
  /** The date that the clinic has confirmed. */
  start: Date | null;
  requestedAt: Date;
  customer: Customer;
};

export const endOf = ({ start }: Appointment) => start && new Date(start.getTime() + HOUR);

/** All appointments of an item, including those for its steps. */
export const appointmentsOf = ({ appointment, steps }: OrderItem) =>
  [appointment, ...steps.map((step) => step.appointment)].filter((booked) => booked !== null);

export const confirmDueAppointments = (item: OrderItem, now: Date) => {
  for (const asked of appointmentsOf(item)) {
    if (asked.status === 'pending' && now.getTime() - asked.requestedAt.getTime() >= CLINIC_TAKES_MS) {
      Object.assign(asked, { status: 'confirmed', start: asked.primary });
    }
  }
};

export type ClinicAnswer = {
  status: ReservationStatus;
  /** The date that the clinic confirms. The default is the first preferred date. */
  start?: Date;
  /** The step, if the package has several. */
  stepId?: number;
};

/** The clinic's answer, also about an appointment that was made by phone. Returns `false` if there is no such step. */
export const setReservation = (item: OrderItem, user: User, { status, start, stepId }: ClinicAnswer, now: Date) => {
  const target = stepId === undefined ? item : item.steps.find(({ id }) => id === stepId);
  if (!target) return false;
  item.ending = null;
  if (status === 'not_exists') {
    target.appointment = null;
  } else if (target === item && !item.appointment && status !== 'pending' && status !== 'confirmed') {
    item.ending = status;
  } else {
    const primary = target.appointment?.primary ?? start ?? new Date(now.getTime() + 7 * DAY);
    target.appointment = {
      branchId: item.branchId ?? item.pkg.branchIds[0] ?? 0,
      secondary: new Date(primary.getTime() + DAY),
      customer: customerOf(user),
      ...target.appointment,
      primary,
      status,
      start: status === 'pending' ? null : (start ?? primary),
      requestedAt: now,
    };
  }
  return true;
};
